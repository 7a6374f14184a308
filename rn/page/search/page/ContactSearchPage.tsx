/*
 * Searches for people in three views, home, suggestions and results, of which `useSearchSteps`
 * names the current one. The route may bring a word or a hint to search for on opening. Afterwards
 * the bar, the suggestions and the home view all submit through the same steps, and the submitted
 * word goes to the result list. One home store is shared by the home view, the suggestions and the
 * history written here.
 */
import { useEffect, useState } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { useSearchSteps } from '@/components/hook/useSearchSteps'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useTheme } from '@/components/theme/useTheme'
import { TrackScope } from '@/core/exposure/TrackScope'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { useGetVariables } from '@/core/variables/useGetVariables'
import { makeTalentHome, TalentSearchHome } from '@/page/search/home/TalentSearchHome'
import SearchResultListPage from '@/page/search/list/SearchResultListPage'
import { getOnBackAndRenderSearchBtn } from '@/page/search/page/getOnBackAndRenderSearchBtn'
import { SearchSuggestList } from '@/page/search/suggest/SearchSuggestList'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'

const route = record({
  /** Searched for while the field is empty, or at once. */
  placeholder: text,
  word_source: text,
  is_search_with_query: flag,
  searchValue: text,
  show_result: flag,
})

const experiments = { KT_50562_contact_tab_search_box_btn_ab: '0', search_tag_new: '0' }

/** Looks for people, from the search bars of the network. */
export default function ContactSearchPage() {
  const { placeholder, word_source, is_search_with_query, searchValue: given, show_result } = useRoute(route)
  // Flag and text are both needed: a placeholder without `is_search_with_query` stays a mere hint,
  // and the flag without a placeholder gives an empty string.
  const hintAtOnce = (is_search_with_query && placeholder) || ''
  const wordAtOnce = (show_result && given) || ''
  const steps = useSearchSteps({ first: wordAtOnce || hintAtOnce })
  useStatusBarStyle({ barLightStyle: !useTheme().isDark })
  const { bar, currentView, arrival, searchValue, word, handleSearchSubmit } = steps
  // Made by initialisers, so each opened page has its own stores and keeps them through later
  // renders.
  const [home] = useState(makeTalentHome)
  const [suggestions] = useState(() => new SuggestionStore('contact'))

  const { data: groups } = useGetVariables(experiments)
  // Both 1 and "1" count. While the groups are missing the text is "undefined", which leaves the
  // button off.
  const is_show_search_btn = String(groups?.KT_50562_contact_tab_search_box_btn_ab) === '1'
  const is_show_home_trending_rank = String(groups?.search_tag_new) === '1'

  // Both were asked for: the hint has the last word.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    // With "产品" as the word and "运营" as the hint, the steps begin with "产品" and this submits "运营"
    // after it. With only one of them, `first` above has already done the work.
    if (wordAtOnce && hintAtOnce) handleSearchSubmit(hintAtOnce)
  }, [])

  // For words from the bar and its button, which are added to the history as well. Suggestions and
  // the home view are given `handleSearchSubmit` itself.
  const search = (word: string) => {
    handleSearchSubmit(word)
    home.addHistory(word)
  }
  // `handleSearchSubmit` must come after the spread, so that the button submits through `search`
  // and its words reach the history too.
  const ends = { ...steps, is_show_search_btn, placeholder, word_source, handleSearchSubmit: search }
  // In the bar the later props win: with the button of the experiment the back arrow is always
  // shown and cancel never; without it the steps decide both.
  return (
    <TrackScope extra={{ query_word: searchValue }}>
      <Page
        CustomTitleBar={
          <SearchBar
            {...bar}
            {...getOnBackAndRenderSearchBtn(ends)}
            placeholder={placeholder || '找人'}
            noValueSubmitPlaceholder={Boolean(placeholder)}
            onSearch={search}
            showBack={is_show_search_btn || bar.showBack}
            showCancel={!is_show_search_btn && bar.showCancel}
          />
        }
      >
        <TabPane isActive={currentView === 'sug'}>
          <SearchSuggestList
            sugStore={suggestions}
            homeStore={home}
            searchValue={searchValue}
            onSugSearch={handleSearchSubmit}
          />
        </TabPane>
        <TabPane isActive={currentView === 'result'} arrival={arrival}>
          <SearchResultListPage ptype="contact" searchValue={word} />
        </TabPane>
        <TabPane isActive={currentView === 'home'} arrival={arrival}>
          <TalentSearchHome
            home={home}
            onSearch={handleSearchSubmit}
            showContactRanks={is_show_home_trending_rank}
            showTrendingRank={is_show_home_trending_rank}
          />
        </TabPane>
      </Page>
    </TrackScope>
  )
}
