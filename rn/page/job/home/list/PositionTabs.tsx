import { observer } from 'mobx-react-lite'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import type { JobTab } from '@/page/job/home/JobTab'
import { choosePosition } from '@/page/job/home/list/choosePosition'

/** The positions that the member looks for, each with a list of its own. */
export const PositionTabs = observer(function PositionTabs({ tab }: { tab: JobTab }) {
  const { lv3Position, currentLv3Position } = tab.list.filters
  const names = Object.keys(lv3Position)
  return (
    <ScrollTextTabs
      tabs={names.map(name => ({ id: name, name }))}
      activeTabIndex={names.indexOf(currentLv3Position)}
      clickItem={({ name }) => choosePosition(tab, name)}
    />
  )
})
