import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import { TAB, type TabKey } from '@/page/recruit/talent/applicantTabs'
import type { WorkbenchStore } from '@/page/recruit/workbench/WorkbenchStore'

const { Ground } = makeParts(tokens => ({ Ground: view({ backgroundColor: tokens['bg-page'] }) }))

const names: Record<TabKey, string> = { [TAB.RECOMMEND]: '推荐', [TAB.APPLY]: '投递', [TAB.INTERACTIVE]: '可聊' }
const keys: readonly TabKey[] = [TAB.RECOMMEND, TAB.APPLY, TAB.INTERACTIVE]

/** Which people are shown. */
export const WorkbenchTabHeader = observer(function WorkbenchTabHeader({ store }: { store: WorkbenchStore }) {
  const { selectTab, applyResumeTotal, selectTabClick } = store
  const tabs = keys.map(id => ({
    id,
    name: id === TAB.APPLY && applyResumeTotal > 0 ? `${names[id]} ${applyResumeTotal}` : names[id],
  }))
  return (
    <Ground>
      <ScrollTextTabs
        tabs={tabs}
        activeTabIndex={tabs.findIndex(({ id }) => id === selectTab)}
        clickItem={({ id }) => selectTabClick(id)}
      />
    </Ground>
  )
})
