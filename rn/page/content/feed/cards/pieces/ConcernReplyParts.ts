import { makeParts } from '@/components/parts/makeParts'
import { image, text, view } from '@/components/parts/Part'

/** What somebody whom the member follows has answered, quoted in a card. */
export const ConcernReplyParts = makeParts((tokens, isDark) => ({
  ConcernReplyCard: view({ marginTop: 12 }),
  ConcernReplyBorder: view({
    position: 'absolute',
    inset: 0,
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: isDark ? '#FFFFFF1F' : '#0000000F',
  }),
  ConcernReplyTitleWrap: view({ flexDirection: 'row' }),
  ConcernReplyTitleContainer: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: 20,
    paddingHorizontal: 6,
    borderTopLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA',
  }),
  ConcernReplyTitleLogo: image({ width: 15, height: 12, marginRight: 2 }),
  ConcernReplyTitleText: text({ fontSize: 10, fontWeight: 'bold', color: tokens['common-secondary'] }),
  ConcernReplyLikeCnt: text({
    position: 'absolute',
    top: 12,
    right: 12,
    fontSize: 10,
    fontFamily: 'PingFangSC-Regular',
    color: isDark ? tokens['common-tertiary'] : '#B1B6C1',
  }),
  ConcernReplyContentWrapper: view(
    { flexDirection: 'row', marginHorizontal: 12, marginVertical: 16 },
    { cardWidth: (cardWidth: number) => ({ width: cardWidth - 24 }) },
  ),
  ConcernReplyContentImage: image({ width: 20, height: 20, marginRight: 6, borderRadius: 4 }),
}))
