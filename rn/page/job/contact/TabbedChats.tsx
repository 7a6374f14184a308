/*
 * Lays out three lists of talks side by side under a pill tab bar, each list with its own store.
 */
import { PillScrollTabBar } from '@/components/tab/PillScrollTabBar'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { DEFAULT_TAB, TAB_CANDIDATE, TAB_RECRUITOR, TAB_TOTAL } from '@/page/job/contact/communicationConstants'
import { RecentContactJobList } from '@/page/job/contact/RecentContactJobList'

/**
 * The array order is the order of the tabs. Each tab value also serves as the React key, so no two
 * may be equal.
 */
const tabs = [
  { tab: TAB_TOTAL, tabLabel: '全部' },
  { tab: TAB_RECRUITOR, tabLabel: '招聘方发起' },
  { tab: TAB_CANDIDATE, tabLabel: '我发起的' },
] as const

/** The talks about jobs, by who began them. */
export const TabbedChats = (_props: { tabLabel?: string }) => (
  <ScrollableTabView initialPage={DEFAULT_TAB} locked renderTabBar={() => <PillScrollTabBar />}>
    {tabs.map(props => (
      <RecentContactJobList key={props.tab} {...props} />
    ))}
  </ScrollableTabView>
)
