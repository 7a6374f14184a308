/*
 * Draws the tabs above the companies and passes a tap on to the page. It observes the store
 * itself, so the active tab and the background follow it without new props.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { ScrollTextTabs } from '@/components/tab/ScrollTextTabs'
import type { CompanyTabStore } from '@/page/job/company/CompanyTabStore'
import type { CompanyTab } from '@/page/job/company/HiringCompany'

interface Props {
  store: CompanyTabStore
  isJobCircleExp: boolean
  onTabClick: (tab: CompanyTab, index: number) => void
}

const { Bar } = makeParts(tokens => ({
  Bar: view(
    { paddingBottom: 4, backgroundColor: tokens['bg-page'] },
    { joined: { paddingBottom: 0 }, white: { backgroundColor: tokens['bg-card'] } },
  ),
}))

export const CompanyTabBar = observer(function CompanyTabBar({ store, isJobCircleExp, onTabClick }: Props) {
  const { tabs, tab_index, list } = store
  // White needs both the circle and at least one company; while the list is empty the bar keeps
  // the page's background.
  return (
    <Bar joined={isJobCircleExp} white={isJobCircleExp && list.length > 0}>
      <ScrollTextTabs
        tabs={tabs.map(tab => ({ ...tab, id: tab.tab_id, name: tab.name ?? '' }))}
        activeTabIndex={tab_index}
        clickItem={onTabClick}
      />
    </Bar>
  )
})
