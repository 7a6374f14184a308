import { useLayoutEffect, useMemo, useRef } from 'react'
import type { LoadStatus } from '@/core/list/LoadStatus'
import type { FeedCardMap } from '@/page/content/feed/cards/frame/FeedCard'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { getCardType } from '@/page/content/feed/model/getCardType'

export const cardOf = (map: FeedCardMap, item: FeedItem) => {
  const type = getCardType(item)
  return type && map[type]
}

/** So many pages in a row may bring nothing that can be drawn. */
const mostPages = 10

/**
 * The items that this list has a card for. A page that brings none of them is followed by the next: the list has not
 * grown, and would never reach its end again.
 */
export function useDrawn(
  data: readonly FeedItem[],
  map: FeedCardMap,
  loadMoreStatus: LoadStatus,
  askNext?: ((info: { distanceFromEnd: number }) => void) | null,
) {
  const drawn = useMemo(() => data.filter(item => cardOf(map, item)), [data, map])
  const end = useRef<{ item?: FeedItem; drawn?: FeedItem; pages: number }>({ pages: 0 }).current

  useLayoutEffect(() => {
    if (loadMoreStatus !== 'success' || data.at(-1) === end.item) return
    end.pages = drawn.at(-1) === end.drawn ? end.pages + 1 : 0
    end.item = data.at(-1)
    end.drawn = drawn.at(-1)
    if (end.pages > 0 && end.pages <= mostPages) askNext?.({ distanceFromEnd: 0 })
  })
  return drawn
}
