/*
 * Joins the search bar, the home with its history, and the word suggestions on one page, where
 * useSearchSteps decides which of the two panes is active. Searches from the bar and from the home
 * both run through the same search function, which opens the results elsewhere and returns this
 * page to its resting state.
 */
import { useState } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useTapOnce } from '@/core/util/useTapOnce'
import { homeApi } from '@/page/search/home/homeApi'
import { SearchHome } from '@/page/search/home/SearchHome'
import { SearchHomeStore } from '@/page/search/home/SearchHomeStore'
import { WordSuggestions } from '@/page/search/suggest/WordSuggestions'
import { useSearch } from '@/page/search/useSearch'

/** The hint may be searched for as it stands. `frm_tab` names the way here, and every search takes it along. */
const route = record({ placeholder: text, frm_tab: text })

/** Where the search for everything begins. Its results are a page of their own. */
export default function BigSearchMain() {
  const { placeholder, frm_tab } = useRoute(route)
  const { bar, currentView, arrival, searchValue, handleSearchCancel } = useSearchSteps()
  // The initialiser runs once, so the store and its history survive re-renders. It keeps the
  // frm_tab of the first render.
  const [home] = useState(() => new SearchHomeStore(() => homeApi({ frm_tab }), { frm_tab, ptype: 'everything' }))
  const openResults = useSearch()
  // The results open first, then the word is recorded without waiting for the answer, so a slow
  // history request cannot hold up the search. The bar passes no ptype; the home may.
  const search = useTapOnce((word: string, ptype?: string) => {
    openResults(word, ptype)
    home.addHistory(word, ptype)
    handleSearchCancel()
  })
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...bar}
          placeholder={placeholder}
          noValueSubmitPlaceholder={Boolean(placeholder)}
          onSearch={word => search(word)}
        />
      }
    >
      <TabPane isActive={currentView === 'home'} arrival={arrival}>
        <SearchHome home={home} hint={placeholder} frm_tab={frm_tab} onSearch={search} />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <WordSuggestions query={searchValue} onSearched={handleSearchCancel} />
      </TabPane>
    </Page>
  )
}
