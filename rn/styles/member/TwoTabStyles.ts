import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

const corners = { borderTopLeftRadius: 12, borderTopRightRadius: 12 }

/** Two tabs, of which the one in front rises above the other and over its edge. */
export const TwoTabStyles = makeParts((tokens, isDark) => ({
  Container: view({
    ...corners,
    flexDirection: 'row',
    alignItems: 'flex-end',
    width: '100%',
    height: scaleSize(112),
    backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#fcf6ed',
  }),
  TabContainer: view({ flex: 1 }),
  /** The one in front keeps its place, unseen. */
  Tab: touchable(
    { alignItems: 'center', justifyContent: 'center', height: scaleSize(96) },
    { is_active: { opacity: 0 } },
  ),
  ActiveTab: view(
    {
      ...corners,
      position: 'absolute',
      bottom: 0,
      left: 0,
      justifyContent: 'center',
      width: scaleSize(396),
      // On wide phones the half is wider.
      minWidth: '100%',
      height: scaleSize(112),
      paddingLeft: scaleSize(104),
      backgroundColor: tokens['bg-card'],
      pointerEvents: 'none',
    },
    { is_right: { right: 0, left: 'auto', paddingLeft: scaleSize(130) } },
  ),
  Name: text({ fontSize: 15, fontWeight: '500', color: isDark ? tokens['common-secondary'] : '#ad6500' }),
  ActiveName: text({ fontSize: 15, fontWeight: '600', color: isDark ? memberColor.champagne : memberColor.brown }),
}))
