/*
 * Shows the browsed and the delivered jobs as two tabs, both made from one table. The tab in the
 * route is compared with the keys of that table to choose the one that is open first.
 */
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { BrowsedJobList } from '@/page/job/record/BrowsedJobList'
import { DeliveryList } from '@/page/job/record/DeliveryList'

const route = record({ tab: text })

/**
 * The order here is the order on the page, and the place of a key is its page number, so labels,
 * lists and initialPage stay in step.
 */
const tabs = [
  { key: 'recent', name: '最近浏览', List: BrowsedJobList },
  { key: 'delivered', name: '已投递', List: DeliveryList },
]

/** The jobs with which the member has had to do. */
export default function JobRecordPage() {
  const { tab } = useRoute(route)
  // findIndex gives -1 for a missing or unknown tab, which Math.max turns into the first page:
  // 'delivered' gives 1, 'other' gives 0.
  const initialPage = Math.max(
    0,
    tabs.findIndex(({ key }) => key === tab),
  )
  return (
    <Page pageTitle="职位记录">
      <ScrollableTabView initialPage={initialPage} renderTabBar={() => <TabBarV5 style={sides} />}>
        {tabs.map(({ key, name, List }) => (
          <List key={key} tabLabel={name} />
        ))}
      </ScrollableTabView>
    </Page>
  )
}

const sides = { paddingHorizontal: 20 }
