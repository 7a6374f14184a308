import { useLayoutEffect, useMemo, useRef } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { getHostCard } from '@/page/content/feed/cards/maps/hostCards'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { FeedCard, FeedCardMap, StoreCard } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Some lists hold their items in stores or other records, as `data`. */
export const feedOf = (row: object) => ((row as { data?: FeedItem }).data ?? row) as FeedItem

/** What draws a row. */
export function cardOf(row: object, map: FeedCardMap = {}): FeedCard | StoreCard | undefined {
  if (row instanceof FeedCardStore) return getHostCard(row.data)
  return findCard(feedOf(row), map)
}

/** So many pages in a row may bring nothing that can be drawn. */
const mostPages = 10

interface Options<Row> {
  data: readonly Row[]
  feedCardMap?: FeedCardMap
  /** The caller draws rows by itself, whatever they are. */
  drawsAll: boolean
  loadMoreStatus: LoadStatus
  askNext: (info: { distanceFromEnd: number }) => void
}

/**
 * The rows that this list has a card for. A page that brings none of them is followed by the next: the list has not grown,
 * and would never reach its end again.
 */
export function useDrawn<Row extends object>({ data, feedCardMap, drawsAll, loadMoreStatus, askNext }: Options<Row>) {
  const drawn = useMemo(
    () => (drawsAll ? data : data.filter(row => cardOf(row, feedCardMap))),
    [data, feedCardMap, drawsAll],
  )
  const end = useRef<{ row?: Row; drawn?: Row; pages: number }>({ pages: 0 }).current

  useLayoutEffect(() => {
    if (loadMoreStatus !== 'success' || data.at(-1) === end.row) return
    end.pages = drawn.at(-1) === end.drawn ? end.pages + 1 : 0
    end.row = data.at(-1)
    end.drawn = drawn.at(-1)
    if (end.pages > 0 && end.pages <= mostPages) askNext({ distanceFromEnd: 0 })
  })
  return drawn
}
