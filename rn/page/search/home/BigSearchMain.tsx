import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { SearchHome } from '@/page/search/home/SearchHome'
import { WordSuggestions } from '@/page/search/suggest/WordSuggestions'
import { useSearch } from '@/page/search/useSearch'

/** The hint may be searched for as it stands. `frm_tab` names the way here, and every search takes it along. */
const route = record({ placeholder: text, frm_tab: text })

/** Where the search for everything begins. Its results are a page of their own. */
export default function BigSearchMain() {
  const { placeholder } = useRoute(route)
  const { bar, currentView, searchValue, handleSearchCancel } = useSearchSteps()
  const openResults = useSearch()
  const search = (word: string) => {
    openResults(word)
    handleSearchCancel()
  }
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...bar}
          placeholder={placeholder}
          noValueSubmitPlaceholder={Boolean(placeholder)}
          onSearch={search}
        />
      }
    >
      <TabPane isActive={currentView === 'home'}>
        <SearchHome />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <WordSuggestions query={searchValue} />
      </TabPane>
    </Page>
  )
}
