/*
 * Builds a row of video cards and a narrower closing card, all of one height. The picture card
 * keeps its cream ground and brown words in both themes, while the closing card follows the theme.
 * The button is placed absolutely and takes no room in the layout, so the wide right padding of
 * CardBg is what keeps the words clear of it.
 */
import { ImageBackground } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

/** Short videos in a row: each a card with two lines on a picture, and a button that plays it. A smaller card ends it. */
export const PlayCardStyles = makeParts((tokens, isDark) => {
  // Shared by both kinds of card, so they stay equally high; overflow hidden clips the picture to
  // the round corners. The button's top depends on this height: 46 above, 48 for the button and 46
  // below make 140.
  const card = { justifyContent: 'center', height: scaleSize(140), borderRadius: 8, overflow: 'hidden' } as const
  return {
    Main: view({ flexDirection: 'row', gap: scaleSize(16) }),
    CardBgWrap: touchable({ ...card, width: scaleSize(380) }),
    CardBg: part(ImageBackground, {
      flex: 1,
      justifyContent: 'center',
      paddingLeft: scaleSize(24),
      paddingRight: scaleSize(132),
      backgroundColor: memberColor.cream,
    }),
    SubTitle: text({ fontSize: scaleSize(22), lineHeight: scaleSize(32), color: '#6e727a' }),
    TitleWrap: view({ flexDirection: 'row', alignItems: 'center' }),
    Title: text({
      flexShrink: 1,
      fontSize: scaleSize(28),
      lineHeight: scaleSize(40),
      fontWeight: '600',
      color: memberColor.brown,
    }),
    Button: view({
      position: 'absolute',
      top: scaleSize(46),
      right: scaleSize(20),
      flexDirection: 'row',
      alignItems: 'center',
      height: scaleSize(48),
      paddingHorizontal: scaleSize(16),
      borderRadius: scaleSize(24),
      backgroundColor: memberColor.brown,
    }),
    PlayIcon: image({ width: scaleSize(20), height: scaleSize(20), marginRight: scaleSize(6) }),
    PlayText: text({ fontSize: scaleSize(22), color: memberColor.cream }),
    LastCard: touchable({
      ...card,
      alignItems: 'center',
      width: scaleSize(160),
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5fa',
    }),
    LastCardText: text({ fontSize: scaleSize(24), color: tokens['common-secondary'] }),
  }
})
