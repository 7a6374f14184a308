/*
 * Builds the pieces of a small rounded tag from the theme's tokens and the dark flag; the card
 * that uses them puts them together, as ProfileTagFeedCard does. Some pieces also take props such
 * as color or height, which a function turns into a style on top of the fixed one.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A tag with an icon, beside which stands a button behind a thin line. */
export const CardTagParts = makeParts((tokens, isDark) => ({
  TagContainer: touchable({
    alignSelf: 'flex-start',
    justifyContent: 'center',
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
  }),
  TagIcon: image({ width: 15, height: 15, marginRight: 4, borderRadius: 1.5 }),
  TagContent: view({ flexDirection: 'row', alignItems: 'center' }),
  TagText: text(
    {
      fontSize: 12,
      fontFamily: 'PingFangSC-Medium',
      fontWeight: '500',
      color: isDark ? tokens['common-primary'] : '#222222',
    },
    { color: (color: string) => ({ color }), maxWidth: (maxWidth: number) => ({ maxWidth }) },
  ),
  TagSlogn: text({ fontSize: 12, fontFamily: 'PingFangSC-Regular', color: tokens['common-secondary'] }),
  Dot: text({ fontWeight: '900', color: tokens['common-secondary'] }),
  TagConcernContainer: touchable({ justifyContent: 'center' }),
  TagConcernContent: view({ flexDirection: 'row', alignItems: 'center' }),
  TagConcernLine: view(
    { width: 0.5, height: 12, marginHorizontal: 8, backgroundColor: 'rgba(166, 171, 183, 1)' },
    {
      height: (height: number) => ({ height }),
      // Replaces one side of the 8 from marginHorizontal, because in React Native the margin of a
      // single side wins.
      marginLeft: (marginLeft: number) => ({ marginLeft }),
      marginRight: (marginRight: number) => ({ marginRight }),
    },
  ),
}))
