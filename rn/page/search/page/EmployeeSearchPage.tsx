import { SearchBar } from '@/components/bar/SearchBar'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'

/** Looks for people within a company. */
export default function EmployeeSearchPage() {
  const { bar, currentView, word } = useSearchSteps()
  return (
    <Page CustomTitleBar={<SearchBar {...bar} placeholder="在该公司员工内搜索" />}>
      <TabPane isActive={currentView !== 'result'}>
        <EmptyPageView title="搜公司员工" subtitle="按姓名或职位查找这家公司的员工" />
      </TabPane>
      <TabPane isActive={currentView === 'result'}>
        <SearchResultListPage ptype="contact" searchValue={word} />
      </TabPane>
    </Page>
  )
}
