import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** Of tab bars with an underline. The colours are fixed: callers set their own beside them. */
export const TabBarParts = makeParts(() => ({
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
    { fontFamily: 'PingFangSC-Medium', fontSize: scaleSize(30), color: 'rgba(153,153,153,1)' },
    { active: { color: '#222222' } },
  ),
  TabContainer: view({}),
}))
