/*
 * Shows suggestions for a text from a store made here, one for each search type of the page around
 * it. useTypedText hands the text to the store, fetchSuggestions answers it, and SuggestionRows
 * draws the result. The footer is the loader while the store is loading or has failed, otherwise
 * the row that searches for the text as typed.
 */
import { observer } from 'mobx-react-lite'
import { use, useMemo } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import { SearchClickSource } from '@/page/search/clickSources'
import { addHistory } from '@/page/search/history/addHistory'
import { SearchPageContext } from '@/page/search/SearchPageContext'
import { SearchAllRow } from '@/page/search/suggest/SearchAllRow'
import { SuggestionRows } from '@/page/search/suggest/SuggestionRows'
import { SuggestionStore } from '@/page/search/suggest/SuggestionStore'
import { fetchSuggestions } from '@/page/search/suggest/suggestionRequests'
import { useTypedText } from '@/page/search/suggest/useTypedText'
import { useSearch } from '@/page/search/useSearch'

interface Props {
  query: string
  /** A search has started. */
  onSearched?: () => void
}

const route = record({ frm_tab: text })

/** What the server makes of a text while it is typed. A tap searches, in the search page around it or in one that opens. */
export const WordSuggestions = observer(function WordSuggestions({ query, onSearched }: Props) {
  const page = usePageContext()
  const { frm_tab = '' } = useRoute(route)
  const { ptype, isDefault } = use(SearchPageContext)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the page stays the same
  const store = useMemo(
    () =>
      new SuggestionStore(ptype, ({ searchValue, ptype }) =>
        fetchSuggestions({ query: searchValue, ptype }).catch(error => {
          // The error is logged and thrown on, because the store has to see it: a swallowed one
          // would look like an empty answer, and no retry would be offered.
          logFailure(page, error)
          throw error
        }),
      ),
    [ptype],
  )
  useTypedText(store, query)

  // The two searches differ in the source they note: a suggestion names itself, the typed text
  // names none.
  const searchSuggested = useSearch(SearchClickSource.suggestion)
  const searchTyped = useSearch()
  // A failed write is dropped, so it neither disturbs the search nor ends as an unhandled
  // rejection. For a suggestion with a deeplink this runs alone, without a search.
  const remember = (query: string) => addHistory({ query, ptype, frm_tab }).catch(() => {})
  const starts = (search: typeof searchTyped) => (word: string) => {
    // The page around it knows what it searches for.
    search(word, isDefault ? ptype : undefined)
    // Not awaited: onSearched is called while the history may still be being written.
    remember(word)
    onSearched?.()
  }
  return (
    <SuggestionRows
      store={store}
      onSearch={starts(searchSuggested)}
      onOpen={remember}
      footer={
        store.loading_status ? (
          <BlockLoader status={store.loading_status} onErrorClick={store.loadData} />
        ) : (
          <SearchAllRow word={query} onPress={starts(searchTyped)} />
        )
      }
    />
  )
})

function logFailure({ react_id, req }: PageContextValue, error: unknown) {
  // Object lets anything thrown be taken apart: null becomes an empty object, and a string becomes
  // an object without a message, which is why msg uses the string itself.
  const { message, responseText = '' } = Object(error) as { message?: string; responseText?: unknown }
  // The response loses its angle brackets but keeps what was between them: <b>x</b> is logged as
  // bx/b.
  logV2(react_id, 'edu_recommend_log_test', {
    debugid: 500,
    scene: 'sug',
    component: req.component,
    msg: typeof error === 'string' ? error : message,
    response_text: String(responseText).replace(/[<>]/g, ''),
    react_id,
  })
}
