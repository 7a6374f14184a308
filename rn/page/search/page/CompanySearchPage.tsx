import { SearchBar } from '@/components/bar/SearchBar'
import { EmptyPageView } from '@/components/empty/EmptyPageView'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'

/** Looks for companies. */
export default function CompanySearchPage() {
  const { bar, currentView, word } = useSearchSteps()
  return (
    <Page CustomTitleBar={<SearchBar {...bar} placeholder="找公司" />}>
      <TabPane isActive={currentView !== 'result'}>
        <EmptyPageView title="找公司" subtitle="按名称查找公司" />
      </TabPane>
      <TabPane isActive={currentView === 'result'}>
        <SearchResultListPage ptype="company_account" searchValue={word} />
      </TabPane>
    </Page>
  )
}
