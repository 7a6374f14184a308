import { useEffect, useState } from 'react'
import type { LoadedList } from '@/core/list/useLoadedList'
import { useEffectEvent } from '@/core/util/useEffectEvent'

/** Loads such a list when its page opens. Answers it as `PagedFlatList` draws it. */
export function useLoadedPages<Entry extends { id?: number | string }>(loaded: LoadedList<Entry>) {
  const { list, page, page_loader: status, load_more_status: moreStatus = 'loading', loadList } = loaded
  const [refreshing, setRefreshing] = useState(false)
  // The list says what has failed.
  const load = (page?: number) => loadList(page).catch(() => undefined)
  const fetchMore = () => load(page || undefined)
  const start = useEffectEvent(() => load())
  const askFurther = useEffectEvent(fetchMore)

  // biome-ignore lint/correctness/useExhaustiveDependencies: another list begins anew
  useEffect(() => void start(), [loadList])
  // A page may hold nothing for a visitor, or its owner has deleted all: nobody can scroll to the next one.
  const isHollow = list.length === 0 && moreStatus === 'success'
  useEffect(() => {
    if (isHollow) askFurther()
  }, [isHollow])

  return {
    list,
    status,
    moreStatus,
    errorMsg: '加载失败',
    refreshing,
    async refresh() {
      setRefreshing(true)
      await load()
      setRefreshing(false)
    },
    fetchMore,
  }
}
