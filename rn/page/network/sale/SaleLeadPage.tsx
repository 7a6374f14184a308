/*
 * Switches between three panes under one search bar: a home list with the search history,
 * suggestions for what is being typed, and results in two tabs, for people and for companies.
 * `useSearchSteps` holds the current pane and the submitted word. The bar, the home header and the
 * suggestions all submit through `search`, which also keeps the word in storage.
 */
import { SearchBar } from '@/components/bar/SearchBar'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { TabBarV5 } from '@/components/tab/TabBarV5'
import { TabPane } from '@/components/tab/TabPane'
import { useTheme } from '@/components/theme/useTheme'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useExpiringStorage } from '@/core/storage/useExpiringStorage'
import { LeadCompanyList } from '@/page/network/sale/search/LeadCompanyList'
import { LeadHomeHeader } from '@/page/network/sale/search/LeadHomeHeader'
import { LeadList } from '@/page/network/sale/search/LeadList'
import { LeadSuggestions } from '@/page/network/sale/search/LeadSuggestions'

const route = record({
  /** Searched for at once. */
  query: text,
})

const mostWords = 10

/** Where sales members find people and companies to whom they might sell something. */
export default function SaleLeadPage() {
  const { query } = useRoute(route)
  // The route's query goes in as `first` and not through `search`, so arriving with a query adds
  // nothing to the history.
  const { bar, currentView, arrival, searchValue, word, handleSearchSubmit } = useSearchSteps({
    first: query,
    focusAfter: false,
  })
  useStatusBarStyle({ barLightStyle: !useTheme().isDark })
  const [history, keepHistory] = useExpiringStorage<string[]>('sale_lead_search_history:-1', [])

  const search = (word: string) => {
    handleSearchSubmit(word)
    // A word searched for again moves to the front instead of standing twice: "b" after ["a", "b"]
    // gives ["b", "a"]. With ten words kept, a new one pushes out the oldest.
    keepHistory([word, ...history.filter(known => known !== word)].slice(0, mostWords))
  }
  const forget = (word: string) => keepHistory(history.filter(known => known !== word))
  return (
    <Page CustomTitleBar={<SearchBar {...bar} placeholder="搜索人名、职位、企业" onSearch={search} />}>
      <TabPane isActive={currentView === 'home'} arrival={arrival}>
        <LeadList
          from="sale_lead_home"
          header={<LeadHomeHeader history={history} onSearch={search} onForget={forget} />}
        />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <LeadSuggestions text={searchValue} onSearch={search} />
      </TabPane>
      <TabPane isActive={currentView === 'result'} arrival={arrival}>
        <ScrollableTabView renderTabBar={() => <TabBarV5 style={sides} />}>
          <LeadList tabLabel="线索" word={word} from="sale_lead_search" />
          <LeadCompanyList tabLabel="企业" word={word} />
        </ScrollableTabView>
      </TabPane>
    </Page>
  )
}

/**
 * Made once, outside the render function, so the tab bar gets the same object each time.
 */
const sides = { paddingHorizontal: 20 }
