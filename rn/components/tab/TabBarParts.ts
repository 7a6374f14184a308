import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** Of tab bars with an underline. */
export const TabBarParts = makeParts((tokens, isDark) => ({
  tabContainer: view({ borderWidth: 0, borderColor: '#f4f4f4' }),
  TabsRoot: view({
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: '100%',
  }),
  TabsItem: touchable({
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  }),
  TabText: text(
    {
      fontFamily: 'PingFangSC-Medium',
      fontSize: scaleSize(30),
      color: isDark ? tokens['common-secondary'] : 'rgba(153,153,153,1)',
    },
    { active: { color: isDark ? tokens['common-primary'] : '#222222' } },
  ),
  TabContainer: view({}),
}))
