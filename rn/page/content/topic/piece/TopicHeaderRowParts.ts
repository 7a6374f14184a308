import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'
import { joinButton } from '@/page/content/topic/piece/joinButton'

/** A topic in a row on a card. */
export const TopicHeaderRowParts = makeParts(tokens => ({
  wrapper: view({ flexDirection: 'row', alignItems: 'center', borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  leftWrapper: view({ flex: 1, marginRight: 16 }),
  textTitle: text({ flexShrink: 1, fontSize: 16, fontWeight: '500', lineHeight: 22, color: tokens['common-primary'] }),
  textInfo: text({ marginTop: 4, fontSize: 12, lineHeight: 16, color: tokens['common-secondary'] }),
  textReviewStatus: text({ fontSize: 13, color: tokens['common-red'] }),
  emptyFeedTip: text({ fontSize: 13, color: tokens['common-blue'] }),
  logo: image({ alignSelf: 'flex-start', width: 16, height: 16, marginTop: 3, marginRight: 4 }),
  arrow: image({ width: 12, height: 12, tintColor: tokens['common-tertiary'] }),
  textDidNotJoin: text({ ...joinButton, color: tokens['common-primary'], backgroundColor: tokens['tag-gray-bg'] }),
  textJoined: text({ fontSize: 12, color: tokens['common-tertiary'] }),
  joinedWrapper: view({ flexDirection: 'row', alignItems: 'center' }),
  hostTag: text({
    overflow: 'hidden',
    marginRight: 4,
    paddingHorizontal: 4,
    borderRadius: 3,
    fontSize: 10,
    lineHeight: 16,
    color: tokens['common-blue'],
    backgroundColor: tokens['common-blue-bg'],
  }),
}))
