/*
 * Joins the word, the filters and the list of community results through one store. A new word goes
 * to the store in an effect; a chosen filter is recorded, put into the store and asked for at
 * once. The filter bar, the summary and the list all draw from the store, so a change made there
 * shows in all three.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { ping_by_key } from '@/core/tracking/ping'
import { CommunityResultList } from '@/page/search/community/CommunityResultList'
import { CommunitySummary } from '@/page/search/community/CommunitySummary'
import { type ContentFilter, ContentFilterBar } from '@/page/search/community/ContentFilterBar'
import { DEFAULT_FILTER, PING_OBJECTS } from '@/page/search/list/contentFilters'
import { SearchResultListStore } from '@/page/search/list/SearchResultListStore'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

/** What the community says about a word. */
const SearchListCommunity = observer(function SearchListCommunity({ searchValue }: ResultViewProps) {
  const word = useSearchWord(searchValue)
  const { auth_info } = usePageContext()
  // Made once for as long as the component is mounted, with the default filter set before any word
  // can start a search. Even an empty `searchValue` marks it as a component; only a missing one
  // does not.
  const [store] = useState(() => {
    const store = new SearchResultListStore({ ptype: 'community', isComponent: searchValue !== undefined, auth_info })
    store.setInitQuery(DEFAULT_FILTER)
    return store
  })
  // Stands before the effect with the word, since effects run in order and the store has to be
  // open first. What `open` returns serves as the cleanup.
  useEffect(() => store.open(), [store])
  useEffect(() => {
    if (word) store.searchTextChanged(word)
  }, [store, word])

  // The word of the store and not the one from the hook: an empty word is not handed on, and the
  // summary stays with the results.
  const { sid, searchText: query } = store
  // Another word begins without filters, and so does who finds nothing and takes them back.
  const filter = store.request_query as ContentFilter
  return (
    <>
      <ContentFilterBar
        filter={filter}
        onChange={(next, { value }) => {
          const type = PING_OBJECTS[value]
          if (type) ping_by_key('search_filter_click', { sid, query, type, action: 1 })
          // Set before asking, so that `getData` works with the new filter.
          store.setRequestQuery(next)
          store.getData()
        }}
      />
      <CommunityResultList
        store={store}
        header={<CommunitySummary query={query} content_type={filter.content_type} />}
      />
    </>
  )
})

export default SearchListCommunity
