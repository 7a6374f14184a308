/*
 * Shows the suggestions of a store that the caller owns, under a header with the loader, the row
 * for the typed text and a note for an empty answer. useTypedText brings the text into the store,
 * and changes of the store redraw the list. A chosen word goes to onSugSearch first and then into
 * the history.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { useTapOnce } from '@/core/util/useTapOnce'
import { noteClickSource, SearchClickSource } from '@/page/search/clickSources'
import { SearchAllRow } from '@/page/search/suggest/SearchAllRow'
import { SuggestionRows } from '@/page/search/suggest/SuggestionRows'
import type { SuggestionStore } from '@/page/search/suggest/SuggestionStore'
import { useTypedText } from '@/page/search/suggest/useTypedText'

interface SearchSuggestListProps {
  sugStore: SuggestionStore
  /** Keeps the words that were searched for. */
  homeStore?: { addHistory: (word: string) => void }
  searchValue?: string
  /** Go into every record. */
  actionPingParams?: object
  onSugSearch?: (word: string) => void
  /** For callers who name it: the store knows what is searched for. */
  type?: string
}

const { Note } = makeParts(tokens => ({
  Note: text({
    paddingVertical: 24,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: tokens['common-tertiary'],
  }),
}))

/** Suggestions of a small search page. */
export const SearchSuggestList = observer(function SearchSuggestList({
  sugStore,
  homeStore,
  searchValue = '',
  actionPingParams,
  onSugSearch,
}: SearchSuggestListProps) {
  useTypedText(sugStore, searchValue)
  // Has an effect for jobs alone, where it may load again by the newer request. The void keeps the
  // promise from being returned, since an effect may return nothing but a cleanup.
  useEffect(() => void sugStore.start(), [sugStore])
  useEffect(() => sugStore.setActionQuery(actionPingParams ?? {}), [sugStore, actionPingParams])

  const doSearch = useTapOnce((word: string) => {
    onSugSearch?.(word)
    // An empty word still reaches onSugSearch but is not remembered.
    if (word) homeStore?.addHistory(word)
  })
  // loadData is an arrow function of the store, so it keeps its this when taken out like this.
  const { loading_status, is_empty, loadData } = sugStore
  return (
    <SuggestionRows
      store={sugStore}
      onSearch={word => {
        // Noted before the search starts, so that its request can tell the source. The row for the
        // typed text calls doSearch directly and notes none.
        noteClickSource(SearchClickSource.suggestion)
        doSearch(word)
      }}
      onOpen={word => homeStore?.addHistory(word)}
      header={
        <>
          <BlockLoader status={loading_status || 'success'} onErrorClick={loadData} />
          {searchValue ? <SearchAllRow word={searchValue} onPress={doSearch} /> : null}
          {is_empty ? <Note>暂无推荐词，可以查看结果~</Note> : null}
        </>
      }
    />
  )
})
