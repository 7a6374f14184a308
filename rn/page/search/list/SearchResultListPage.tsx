import { observer } from 'mobx-react-lite'
import { useEffect, useMemo, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { FeedListWithLoader } from '@/page/content/feed/list/FeedListWithLoader'
import { MarkedTextsContext } from '@/page/post/blocks/text/MarkedTexts'
import { CompanyResultCard } from '@/page/search/company/CompanyResultCard'
import { ResultListContext } from '@/page/search/list/ResultListContext'
import { drawResult } from '@/page/search/list/resultCards'
import { SearchResultListStore } from '@/page/search/list/SearchResultListStore'
import type { ResultType } from '@/page/search/request/searchRecords'
import { type ResultViewProps, useSearchWord } from '@/page/search/useSearchWord'

interface Props extends ResultViewProps {
  ptype?: ResultType
  /** The source code of the page, which jobs take along. */
  from?: string
}

/** The results of one type, in a list over a store. */
const SearchResultListPage = observer(function SearchResultListPage({ ptype = 'job', searchValue, from }: Props) {
  const { auth_info } = usePageContext()
  const word = useSearchWord(searchValue)
  const isComponent = searchValue !== undefined
  const [store] = useState(() => new SearchResultListStore({ ptype, isComponent, auth_info }))
  useEffect(() => store.open(), [store])
  useEffect(() => {
    if (word) store.searchTextChanged(word)
  }, [store, word])

  const { sid, searchText, firstItem, showEmptyMore, marked } = store
  const list = useMemo(() => ({ sid, word: searchText, ptype, from }), [sid, searchText, ptype, from])
  return (
    <ResultListContext value={list}>
      <MarkedTextsContext value={marked}>
        <FeedListWithLoader
          dataStore={store}
          renderItem={drawResult}
          listProps={listProps}
          loadMoreNoTimeout
          showEmptyMore={showEmptyMore}
          ListHeaderComponent={firstItem ? <CompanyResultCard company={firstItem} tab={2} sid={sid} /> : null}
        />
      </MarkedTextsContext>
    </ResultListContext>
  )
})

export default SearchResultListPage

const listProps = { keyboardShouldPersistTaps: 'handled', keyboardDismissMode: 'on-drag' } as const
