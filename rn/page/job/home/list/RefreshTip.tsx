import { observer } from 'mobx-react-lite'
import { TipBubble } from '@/components/overlay/TipBubble'
import type { JobTab } from '@/page/job/home/JobTab'

/** Points at the tab's icon, which the host draws below the page. */
export const RefreshTip = observer(function RefreshTip({ tab }: { tab: JobTab }) {
  if (!tab.showTips) return null
  return <TipBubble title="单击职位图标可以刷新页面哦~" arrowDirection="down" style={overIcon} arrowStyle={middle} />
})

const overIcon = { bottom: 8, alignSelf: 'center' } as const
const middle = { alignSelf: 'center' } as const
