import { useMemo, useRef, useState } from 'react'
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
import { TABS, type TabKey, tabIndexOf, tabOf } from '@/page/search/searchTabs'
import { WordSuggestions } from '@/page/search/suggest/WordSuggestions'

const route = record({ keyword: text, ptype: text })

/** The results of a word. Whatever searches within the page does so in place. */
export default function BigSearchResult() {
  const { keyword, ptype: first } = useRoute(route)
  const { bar, currentView, searchValue, word, handleSearchSubmit } = useSearchSteps({
    first: keyword,
    isResultPage: true,
  })
  const [ptype, setPtype] = useState<TabKey>(tabOf(first))
  const callback = useRef<(keyword: string) => void>(undefined)

  const search = useEffectEvent((keyword: string, type?: string) => {
    handleSearchSubmit(keyword)
    if (type) setPtype(tabOf(type))
    callback.current?.(keyword)
  })
  const page = useMemo<SearchPage>(
    () => ({
      isDefault: false,
      ptype,
      doSearch: (keyword = '', type) => search(keyword, type),
      switchTab: stype => setPtype(tabOf(stype)),
      setSearchCallback: handler => {
        callback.current = handler
      },
      unsetSearchCallback: () => {
        callback.current = undefined
      },
    }),
    [ptype],
  )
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
        <TabPane isActive={currentView === 'result'}>
          <SearchResultTabView ptype={ptype} word={word} onTabChange={setPtype} />
        </TabPane>
        <TabPane isActive={currentView === 'sug'}>
          <WordSuggestions query={searchValue} />
        </TabPane>
      </Page>
    </SearchPageContext>
  )
}
