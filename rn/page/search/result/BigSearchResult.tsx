/*
 * Shows the results of a word under a search bar, or suggestions while another word is typed.
 * `useSearchSteps` holds the word and decides which of the two panes is active; the page record
 * holds the tab and is shared through the context. A search from within the page goes through
 * `doSearch`, which submits the word, may change the tab and then tells the view that has
 * registered a handler.
 */
import { observer, useLocalObservable } from 'mobx-react-lite'
import { useRef } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { SearchResultTabView } from '@/page/search/result/SearchResultTabView'
import { type SearchPage, SearchPageContext } from '@/page/search/SearchPageContext'
import { TABS, tabIndexOf, tabOf } from '@/page/search/searchTabs'
import { WordSuggestions } from '@/page/search/suggest/WordSuggestions'

const route = record({ keyword: text, ptype: text })

/** The results of a word. Whatever searches within the page does so in place. */
const BigSearchResult = observer(function BigSearchResult() {
  const { keyword, ptype: first } = useRoute(route)
  const { bar, currentView, arrival, searchValue, word, handleSearchSubmit } = useSearchSteps({
    first: keyword,
    isResultPage: true,
  })
  // Holds one handler at a time: a view that registers replaces the one before. It is a ref
  // because a change of it need not draw anything.
  const callback = useRef<(keyword: string) => void>(undefined)

  // The page record is made once, so it must reach `handleSearchSubmit` through this wrapper, or
  // it would keep calling the one from the first render. Without a type the tab stays as it is.
  const search = useEffectEvent((keyword: string, type?: string) => {
    handleSearchSubmit(keyword)
    if (type) page.switchTab(type)
    callback.current?.(keyword)
  })
  // One record as long as the page is open: every row of results reads it, and is drawn anew with another one.
  const page = useLocalObservable(
    (): SearchPage => ({
      isDefault: false,
      ptype: tabOf(first),
      doSearch: (keyword = '', type) => search(keyword, type),
      // `useLocalObservable` binds the record's functions, so this one can be handed on as
      // `onTabChange` without losing `this`.
      switchTab(stype) {
        this.ptype = tabOf(stype)
      },
      setSearchCallback: handler => {
        callback.current = handler
      },
      unsetSearchCallback: () => {
        callback.current = undefined
      },
    }),
  )
  // Reading the tab during the render is what makes the observer draw again after `switchTab`.
  const ptype = tabOf(page.ptype)
  return (
    <SearchPageContext value={page}>
      <Page
        CustomTitleBar={
          <SearchBar
            {...bar}
            placeholder={TABS[tabIndexOf(ptype)]?.searchPlaceholder}
            onSearch={word => search(word)}
          />
        }
      >
        <TabPane isActive={currentView === 'result'} arrival={arrival}>
          <SearchResultTabView ptype={ptype} word={word} onTabChange={page.switchTab} />
        </TabPane>
        <TabPane isActive={currentView === 'sug'}>
          <WordSuggestions query={searchValue} />
        </TabPane>
      </Page>
    </SearchPageContext>
  )
})

export default BigSearchResult
