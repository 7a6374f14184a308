import { getFilledPage, hasRows } from '@/core/list/getFilledPage'

interface PagedState<Row> {
  data: readonly Row[]
  /** 1 while a further page exists. */
  remain: number
  isLoading: boolean
  hasFailed: boolean
  refreshing?: boolean
}

interface Ways {
  /** Loads the first page. */
  load: () => unknown
  loadMore: () => unknown
  /** The same as `load`, by a pull. */
  refresh?: () => unknown
}

/** What `PagedFlatList` draws of a list whose store has words of its own for how it stands. */
export function pagesOf<Row>(state: PagedState<Row>, { load, loadMore, refresh = load }: Ways) {
  const { data: list, remain, isLoading, hasFailed, refreshing = false } = state
  const rest = remain === 1 ? 'success' : 'empty'
  const moreStatus = hasFailed ? 'error' : isLoading && !refreshing ? 'loading' : rest
  const isShown = list.length > 0
  return {
    list,
    status: isShown ? 'success' : moreStatus,
    moreStatus,
    errorMsg: '加载失败',
    refreshing,
    refresh,
    fetchMore: isShown ? loadMore : load,
  } as const
}

interface Reply {
  data?: readonly unknown[]
  remain?: number
}

/** A page, or where all of its rows were left out the next one that has any. */
export async function askFilled<Found extends Reply>(ask: (page: number) => Promise<Found>, first: number) {
  const { page: found } = await getFilledPage(async (page: number) => {
    const reply = await ask(page)
    return [{ page, ...reply, list: reply.data }, page + 1]
  }, first)
  return hasRows(found) ? found : { ...found, remain: 0 }
}
