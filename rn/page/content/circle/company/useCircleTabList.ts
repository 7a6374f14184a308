import { use, useEffect } from 'react'
import { mostPages } from '@/core/list/getFilledPage'
import { PageStateContext } from '@/core/page/PageStateContext'
import { useCircle } from '@/page/content/circle/company/CircleContext'
import type { CompanyCircleListStore } from '@/page/content/circle/company/CompanyCircleListStore'
import { imagePreviewChanged } from '@/page/content/feed/list/imagePreviewChanged'

/** How the list of a tab is loaded. It follows what happens to its posts, and loads itself when it is shown without any. */
export function useCircleTabList(store: CompanyCircleListStore) {
  const circle = useCircle()

  // The first page may come with the circle.
  const isCircleLoading = circle.refreshing || circle.resetList
  const loadFirst = () => {
    // Above a first page that has failed there may be posts of the order before: it can still be tried again.
    const isLoaded = store.list.length > 0 && store.loaderStatus !== 'error'
    if (isLoaded || isCircleLoading) return
    return store.getList({ ...circle.listParams, page: 0 })
  }
  const loadMore = async () => {
    if (circle.activeStore !== store || !store.remain) return
    return store.loadMore({ ...circle.listParams, show_header: 0, page: store.page + 1 })
  }

  // An empty first page that came with the circle is an answer too.
  const isWaiting = store.loaderStatus === 'loading' && !isCircleLoading && !use(PageStateContext).isHidden
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, each time that it has to
  useEffect(() => {
    if (isWaiting) loadFirst()
  }, [store, isWaiting])
  // Nobody scrolls to the end of a list without rows.
  const isBare = circle.activeStore === store && store.list.length === 0 && store.remain > 0 && store.page < mostPages
  const asksNext = isBare && store.loaderStatus === 'success' && store.loadMoreStatus === 'success'
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each page
  useEffect(() => {
    if (asksNext) loadMore()
  }, [store, asksNext])
  useEffect(() => imagePreviewChanged.hear(store.actionToImgPreviewChange), [store])
  return { circle, loadFirst, loadMore }
}
