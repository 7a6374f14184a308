/*
 * Shows the pane that `currentView` names: 'home', 'sug' or 'result'. Words picked at home go
 * through `search`, while a suggestion goes to `handleSearchSubmit`, and its list is given the
 * home store besides.
 */
import type { ReactNode } from 'react'
import { TabPane } from '@/components/tab/TabPane'
import type { useWordSearch } from '@/page/search/page/useWordSearch'
import { WordsHome } from '@/page/search/page/WordsHome'
import { SearchSuggestList } from '@/page/search/suggest/SearchSuggestList'

interface Props {
  /**
   * Taken from what the hook returns, so the two cannot drift apart unnoticed by the type checker.
   */
  page: ReturnType<typeof useWordSearch>
  /** The results. */
  children: ReactNode
}

/** What takes turns under the bar: words to begin with, suggestions, results. */
export const WordSearchViews = ({ page, children }: Props) => (
  <>
    <TabPane isActive={page.currentView === 'home'} arrival={page.arrival}>
      <WordsHome home={page.home} onSearch={page.search} />
    </TabPane>
    <TabPane isActive={page.currentView === 'sug'}>
      <SearchSuggestList
        sugStore={page.suggestions}
        homeStore={page.home}
        searchValue={page.searchValue}
        onSugSearch={page.handleSearchSubmit}
      />
    </TabPane>
    <TabPane isActive={page.currentView === 'result'} arrival={page.arrival}>
      {children}
    </TabPane>
  </>
)
