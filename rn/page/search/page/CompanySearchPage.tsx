import { useState } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { homeApi } from '@/page/search/home/homeApi'
import { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'
import { WordsHome } from '@/page/search/page/WordsHome'
import { SearchSuggestList } from '@/page/search/suggest/SearchSuggestList'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'

/** The hint may be searched for as it stands. */
const route = record({ placeholder: text })

const ptype = 'company_account'

/** Looks for companies. */
export default function CompanySearchPage() {
  const { placeholder } = useRoute(route)
  const { bar, currentView, searchValue, word, handleSearchSubmit } = useSearchSteps()
  const [home] = useState(() => new SearchHomeStore(() => homeApi({ ptype }), { ptype }))
  const [suggestions] = useState(() => new SuggestionStore(ptype))
  const search = (word: string) => {
    handleSearchSubmit(word)
    home.addHistory(word)
  }
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...bar}
          placeholder={placeholder || '找公司'}
          noValueSubmitPlaceholder={Boolean(placeholder)}
          onSearch={search}
        />
      }
    >
      <TabPane isActive={currentView === 'home'}>
        <WordsHome home={home} onSearch={search} />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <SearchSuggestList
          sugStore={suggestions}
          homeStore={home}
          searchValue={searchValue}
          onSugSearch={handleSearchSubmit}
        />
      </TabPane>
      <TabPane isActive={currentView === 'result'}>
        <SearchResultListPage ptype={ptype} searchValue={word} />
      </TabPane>
    </Page>
  )
}
