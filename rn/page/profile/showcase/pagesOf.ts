import type { LoadedList } from '@/core/list/useLoadedList'

/** A loaded list as `PagedFlatList` draws it. */
export function pagesOf<Entry extends { id?: number | string }>(loaded: LoadedList<Entry>) {
  const { list, page, page_loader: status, load_more_status: moreStatus = 'loading', loadList } = loaded
  // The list says what has failed.
  const load = (page?: number) => loadList(page).catch(() => undefined)
  return {
    list,
    status,
    moreStatus,
    errorMsg: '加载失败',
    refreshing: false,
    refresh: () => load(),
    fetchMore: () => load(page || undefined),
  }
}
