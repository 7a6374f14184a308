import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { TalentSearchHome } from '@/page/search/home/TalentSearchHome'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'

const route = record({ placeholder: text })

/** Looks for people, from the search bars of the network. */
export default function ContactSearchPage() {
  const { placeholder = '找人' } = useRoute(route)
  const { bar, currentView, word, handleSearchSubmit } = useSearchSteps()
  return (
    <Page CustomTitleBar={<SearchBar {...bar} placeholder={placeholder} />}>
      <TabPane isActive={currentView !== 'result'}>
        <TalentSearchHome onSearch={handleSearchSubmit} />
      </TabPane>
      <TabPane isActive={currentView === 'result'}>
        <SearchResultListPage ptype="contact" searchValue={word} />
      </TabPane>
    </Page>
  )
}
