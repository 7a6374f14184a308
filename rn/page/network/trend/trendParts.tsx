/*
 * Defines the styled pieces that the trend layouts, their frame and the gold corner are built
 * from. Colours come from the theme's tokens or from a pair for dark and light. Where a piece has
 * a second set of styles, each is switched on by the prop of the same name, so renaming a key here
 * means renaming that prop in the cards.
 */
import type { ViewProps } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, part, text, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

/**
 * A component of its own, because the colours need the theme hook while the gradient is drawn.
 */
const Ground = (props: ViewProps) => (
  <AngleGradient {...props} colors={useTheme().isDark ? ['#1F2B47', '#1A1B21'] : ['#E3EDFF', '#FFFFFF']} />
)

/**
 * Used in two ways: fixed in NumberTitle24, and as a switch on Title14 and BlueText12.
 */
const bold = { fontWeight: '600' } as const
/**
 * The gold corner is 20 high, so 30 leaves 10 free beneath it. The logo row has it fixed; the row
 * of faces has it in place of its usual 4.
 */
const belowCorner = { marginTop: 30 }

/** What the tiles of the trends are made of. */
export const trendParts = makeParts((tokens, isDark) => ({
  ItemGradientBg: part(
    Ground,
    { height: 136, aspectRatio: 1.1, marginLeft: 8, borderRadius: 8, overflow: 'hidden' },
    {
      is_first: { marginLeft: 12 },
      // A missing or zero ratio keeps the 1.1 above, which at the usual height of 136 makes a tile
      // about 150 wide. A ratio of 2 makes it 272, and with a height of 100 it makes it 200.
      ratio: (aspectRatio?: number) => (aspectRatio ? { aspectRatio } : {}),
      h: (height?: number) => (height ? { height } : {}),
    },
  ),
  ItemContent: view({ flex: 1, paddingLeft: 12, paddingRight: 8, paddingBottom: 12 }, { wide: { paddingRight: 12 } }),
  Title14: text({ marginTop: 8, fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }, { bold }),
  NumberTitle24: text({ marginTop: 4, fontSize: 24, lineHeight: 32, ...bold, color: tokens['common-primary'] }),
  Title12: text({ flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),
  Desc12: text({ marginTop: 8, fontSize: 12, lineHeight: 18, color: tokens['common-secondary'] }),

  GoldCornerPosition: view({ position: 'absolute', top: 0, left: 0, maxWidth: '100%' }),
  GoldCornerWrap: view({
    justifyContent: 'center',
    height: 20,
    paddingHorizontal: 8,
    borderBottomRightRadius: 8,
    backgroundColor: isDark ? '#4D3A1C' : '#F9E6C7',
  }),
  GoldCornerText: text({ fontSize: 11, lineHeight: 16, fontWeight: '500', color: tokens['vip-text'] }),

  LeftLogoRightTextWrap: view({ flexDirection: 'row', alignItems: 'center', gap: 4, ...belowCorner }),
  LeftLogo20: netImage({ width: 20, height: 20, borderRadius: 4 }),
  AvatarOverlapWrap: view({ flexDirection: 'row', height: 20, marginTop: 4 }, { belowCorner }),
  Avatar20: part(Avatar, { width: 20, height: 20 }, { pulled: { marginLeft: -6 } }),

  BlueText12Wrap: view({ flexDirection: 'row', alignItems: 'center', gap: 2, marginTop: 'auto' }),
  BlueText12: text({ flexShrink: 1, fontSize: 12, lineHeight: 18, color: tokens['common-blue'] }, { bold }),
}))
