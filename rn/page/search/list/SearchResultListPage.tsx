import { use, useEffect, useState } from 'react'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePageContext } from '@/core/page/PageContext'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { type InitialField, initialQuery, keptQuery } from '@/page/search/list/initQuery'
import { SearchResultListStore } from '@/page/search/list/SearchResultListStore'
import { type ResultListLook, SearchResultListView } from '@/page/search/list/SearchResultListView'
import type { ResultType } from '@/page/search/request/searchRecords'
import { SearchPageContext } from '@/page/search/SearchPageContext'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

interface SearchResultListProps extends ResultViewProps, ResultListLook {
  ptype?: ResultType
  /** With what a search for people begins. */
  contact_query_config?: readonly InitialField[]
  /** Words of the host's own search page are for others. */
  disable_native_broadcast?: boolean
}

/**
 * The page around it tells of a search also when the word is the same: after a failure that is a retry. It draws nothing,
 * and spares the results a drawing when they are covered.
 */
function SearchedAgain({ onSearch }: { onSearch: (keyword: string) => void }) {
  const { setSearchCallback, unsetSearchCallback } = use(SearchPageContext)
  const { isHidden } = use(PageStateContext)
  const search = useEffectEvent(onSearch)
  useEffect(() => {
    // Of several tabs, the one that was shown last.
    if (!isHidden) setSearchCallback(search)
  }, [isHidden, setSearchCallback])
  useEffect(() => unsetSearchCallback, [unsetSearchCallback])
  return null
}

/** The server needs a moment until it knows of a purchase. */
const afterPurchase = 500

const none: readonly InitialField[] = []

/** The results of one type, in a list over a store. */
export default function SearchResultListPage({
  ptype = 'job',
  searchValue,
  contact_query_config: fields = none,
  disable_native_broadcast,
  ...look
}: SearchResultListProps) {
  const { auth_info } = usePageContext()
  const word = useSearchWord(searchValue, disable_native_broadcast)
  const isComponent = searchValue !== undefined
  const [store] = useState(() => {
    const store = new SearchResultListStore({ ptype, isComponent, auth_info })
    store.setInitQuery(initialQuery(fields))
    return store
  })
  useEffect(() => store.open(), [store])
  useEffect(() => {
    if (ptype === 'contact') store.loadAbData()
  }, [store, ptype])
  useEffect(() => {
    if (word) store.searchTextChanged(word)
  }, [store, word])
  useBroadcast(membershipBought, () => setTimeout(store.reload, afterPurchase))

  const change = (query: object) => {
    store.setInitQuery({ ...store.init_query, ...keptQuery(fields, { ...query }) })
    store.setRequestQuery(query)
    store.getData()
  }
  return (
    <>
      <SearchedAgain onSearch={keyword => store.searchText === keyword && store.searchTextChanged(keyword)} />
      <SearchResultListView {...look} store={store} word={word} onQueryChange={change} />
    </>
  )
}
