import { useEffect, useState, useSyncExternalStore } from 'react'
import { askAndFollow, type Follow } from '@/core/list/Follow'
import type { ListPage } from '@/core/list/getFilledPage'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { PagedList } from '@/core/list/PagedList'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { useDeepCompareMemo } from '@/core/util/useDeepCompareMemo'

interface FetchedPage<Item, Extra> extends ListPage<Item, Extra> {
  /** When the server began and ended its work. */
  node_request_start?: number
  node_request_end?: number
}

interface Options<Item, Filter, Extra> {
  /** Answers the page at a cursor, and the cursor of the next one. The first is 0. */
  fetcher: (cursor: number, filter: Filter) => Promise<readonly [FetchedPage<Item, Extra>, number]>
  /** All that the pages depend on. With another one, the list begins anew. */
  filter?: Filter
  /** What other pages change in the rows. */
  follow?: Follow<Item>
}

/** A list that loads its first page at once and the next ones when asked. `PagedFlatList` draws it. */
export function usePagedList<Item, Filter, Extra>({ fetcher, filter, follow }: Options<Item, Filter, Extra>) {
  const { react_id } = usePageContext()
  const makeList = () =>
    new PagedList(async cursor => {
      const ask = () => fetcher(cursor, filter as Filter)
      const answer = await askAndFollow(ask, ([page]) => page.list ?? [], follow)
      keepServerTimes(react_id, answer[0])
      return answer
    })
  const pages = useDeepCompareMemo(makeList, filter)
  const state = useSyncExternalStore(pages.subscribe, pages.getState)
  const [followFirst] = useState(() => follow)

  useEffect(() => {
    pages.refresh()
    const stop = followFirst?.(apply => apply(pages.getState().list))
    return () => {
      stop?.()
      pages.close()
    }
  }, [pages, followFirst])
  const { refresh, fetchMore, changeList, findAndUpdate } = pages
  return { ...state, loaderStatus: loaderStatusOf(state), refresh, fetchMore, changeList, findAndUpdate }
}

/** What `usePagedList` answers. */
export type PagedListState<Item> = ReturnType<typeof usePagedList<Item, unknown, unknown>>

/** Both states in one word, as `ListStatusFooter` takes it. Empty while the list rests and more pages follow. */
const loaderStatusOf = ({ status, moreStatus }: Record<'status' | 'moreStatus', LoadStatus>) =>
  status === 'success' ? moreWords[moreStatus] : status

const moreWords = { success: '', loading: 'loading', error: 'error', empty: 'full' } as const

/** The page's tracking records tell how long the first answer took. */
function keepServerTimes(react_id: string, { node_request_start, node_request_end }: FetchedPage<unknown, unknown>) {
  const track = pageTrackOf(react_id)
  if (!track || track.track_node_request_start || !node_request_start) return
  track.track_node_request_start = node_request_start
  track.track_node_request_end = node_request_end
}
