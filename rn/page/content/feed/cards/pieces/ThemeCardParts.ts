import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import {
  FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6,
  FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
  FRIEND_FEED_CARD_PADDING_LEFT_V6,
  FRIEND_FEED_CARD_PADDING_RIGHT_V6,
} from '@/page/content/feed/cards/social/friendFeed'

/** A person before a picture, with a note above and a theme below. */
export const ThemeCardParts = makeParts((tokens, isDark) => ({
  Container: view({
    flexDirection: 'row',
    paddingLeft: FRIEND_FEED_CARD_PADDING_LEFT_V6,
    paddingRight: FRIEND_FEED_CARD_PADDING_RIGHT_V6,
  }),
  CardTitleIcon: image({
    width: FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
    height: FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
    marginTop: scaleSize(24),
    marginRight: FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6,
  }),
  Note: view({ flexDirection: 'row', marginBottom: scaleSize(16) }),
  NoteText: text({
    flexShrink: 1,
    marginTop: scaleSize(48),
    fontSize: scaleSize(32),
    fontFamily: 'PingFangSC-Regular',
    color: tokens['common-primary'],
  }),
  UserInfo: view({ justifyContent: 'space-between', height: scaleSize(282) }),
  Background: part(ImageBackground, {
    position: 'absolute',
    inset: 0,
    borderRadius: scaleSize(8),
    overflow: 'hidden',
  }),
  ThemeWrap: view({ paddingHorizontal: scaleSize(24) }),
  ThemeGapLine: view({
    height: scaleSize(1),
    marginRight: scaleSize(110),
    backgroundColor: isDark ? tokens['vip-text'] : '#F9BD7B',
  }),
}))
