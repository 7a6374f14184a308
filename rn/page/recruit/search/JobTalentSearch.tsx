/*
 * Joins the search field with two panes, the home view and the suggestions, of which `currentView`
 * picks the active one. `useTalentSearchBar` holds the typed text, the suggestions and the state
 * of the bar. Submitted words, suggestions, positions and earlier searches all run through
 * `handleSearch`, which opens the results with the tracking source of this page.
 */
import { useCallback, useEffect } from 'react'
import { SearchBar } from '@/components/bar/SearchBar'
import { useStatusBarStyle } from '@/components/bar/useStatusBarStyle'
import { Button } from '@/components/button/Button'
import { Page } from '@/components/page/Page'
import { TabPane } from '@/components/tab/TabPane'
import { useTheme } from '@/components/theme/useTheme'
import { usePagedList } from '@/core/list/usePagedList'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { ping } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { JobSearchHistory } from '@/page/job/JobSearchHistory'
import { openTalentResults, type SearchAction, searchHint } from '@/page/recruit/search/openTalentResults'
import { TalentSearchHome } from '@/page/recruit/search/TalentSearchHome'
import { TalentSuggestions } from '@/page/recruit/search/TalentSuggestions'
import { filterOfPosition, type SearchPosition, type TalentFilter } from '@/page/recruit/search/talentFilter'
import { fetchSearchPositions, type SearchSuggestion } from '@/page/recruit/search/talentSearchApi'
import { useTalentSearchBar } from '@/page/recruit/search/useTalentSearchBar'

const route = record({
  /** Searched for while the field is empty. */
  placeholder: text,
  searchValue: text,
  /** The results of that word are wanted at once. */
  show_result: flag,
  fr: text,
  is_show_search_btn: flag,
})

/** Where recruiters search for talents: by a word, by what they have searched for before, or by one of their positions. */
export default function JobTalentSearch() {
  const { auth_info } = usePageContext()
  const { placeholder, searchValue: word = '', show_result, fr, is_show_search_btn = false } = useRoute(route)
  useStatusBarStyle({ barLightStyle: !useTheme().isDark })
  const currentJobs = usePagedList({ fetcher: fetchSearchPositions })

  // Refers to `search`, which is declared below, so it must not be called before that line has
  // run. A search from the history passes no `action_type`, which `openTalentResults` reports as
  // `recruit_history`.
  const handleSearch = useTapOnce((filter: TalentFilter, action_type?: SearchAction) =>
    openTalentResults({
      filter,
      action_type,
      fr: fr ? `talent_search_${fr}` : 'talent_search',
      query_word: search.searchValue,
      app_version: auth_info.version,
    }),
  )
  // The route's word goes into the bar only together with `show_result`; otherwise the bar starts
  // with an empty string.
  const search = useTalentSearchBar(show_result ? word : '', query => handleSearch({ query }, 'searchbar'))
  const { searchValue, sugList, currentView, searchBarBtnStatus, handleSearchBack, handleSearchCancel } = search

  // `position` counts from 0, while `total` is the full number of suggestions.
  const track = (action: 'show' | 'click', content: SearchSuggestion, position: number) =>
    ping(`job_index_recruiter.search.sug.${action}`, {
      total: sugList.length,
      position,
      content,
      query_word: searchValue,
    })
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer
  useEffect(() => {
    // Depends on `sugList` alone: with `searchValue` as a dependency too, each typed letter would
    // report the old suggestions again.
    for (const [position, suggestion] of sugList.entries()) track('show', suggestion, position)
  }, [sugList])

  // The ping after `clear` still carries the typed word and the old total, because `searchValue`
  // and `sugList` are constants of this render.
  const handleSugSearch = (suggestion: SearchSuggestion, position: number) => {
    search.clear()
    track('click', suggestion, position)
    handleSearch({ query: suggestion.text }, 'searchbar')
  }
  // Keeps its identity as long as `handleSearch` does, since the rows of the home view are
  // memoized on it.
  const handleSearchJob = useCallback(
    (position: SearchPosition) => handleSearch(filterOfPosition(position), 'job'),
    [handleSearch],
  )
  // What is typed wins over the placeholder. With only spaces typed and the placeholder "店长", the
  // button searches for "店长"; with neither, it is disabled.
  const hint = searchValue.trim() || placeholder
  // Decides between the bar's two exits. With the search button on and `isBack` false, the back
  // arrow shows but acts as cancel; with `isBack` true it goes back; with both false, only the
  // cancel button shows.
  const isBack = searchBarBtnStatus === 'back'
  return (
    <Page
      CustomTitleBar={
        <SearchBar
          {...search.bar}
          placeholder={placeholder || searchHint}
          noValueSubmitPlaceholder={Boolean(placeholder)}
          showBack={Boolean(is_show_search_btn) || isBack}
          onBack={is_show_search_btn && !isBack ? handleSearchCancel : handleSearchBack}
          showCancel={!is_show_search_btn && !isBack}
          onCancel={handleSearchCancel}
          renderSearchBtn={() =>
            is_show_search_btn ? (
              <Button
                type="button_s_exact_blue_round"
                disabled={!hint}
                onClick={() => hint && search.handleSearchSubmit(hint)}
              >
                搜高人
              </Button>
            ) : null
          }
        />
      }
    >
      <TabPane isActive={currentView === 'home'}>
        <TalentSearchHome
          positions={currentJobs}
          handleSearchJob={handleSearchJob}
          header={
            <JobSearchHistory
              isiphonex={false}
              folding
              onSearchConditionChange={condition => handleSearch(condition)}
            />
          }
        />
      </TabPane>
      <TabPane isActive={currentView === 'sug'}>
        <TalentSuggestions sugList={sugList} searchValue={searchValue} handleSugSearch={handleSugSearch} />
      </TabPane>
    </Page>
  )
}
