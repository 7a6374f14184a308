import { SearchBar } from '@/components/bar/SearchBar'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'

/** Looks for jobs. */
export default function JobSearchPage() {
  const { bar, currentView, word } = useSearchSteps()
  return (
    <Page CustomTitleBar={<SearchBar {...bar} placeholder="搜职位/搜公司" />}>
      <TabPane isActive={currentView !== 'result'}>
        <EmptyPageView title="搜职位" subtitle="按职位或公司查找在招的职位" />
      </TabPane>
      <TabPane isActive={currentView === 'result'}>
        <SearchResultListPage ptype="job" searchValue={word} />
      </TabPane>
    </Page>
  )
}
