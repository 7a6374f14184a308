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
