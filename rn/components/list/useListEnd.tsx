/*
 * Wraps a list's row renderer to note how far the rows have been drawn, and offers its footer a
 * function that answers whether the last one was reached.
 */
import { isValidElement, useCallback, useRef } from 'react'
import type { FlatListProps } from 'react-native'
import { ListEndContext } from '@/core/exposure/ListEndContext'

type Parts<Item> = Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'ListFooterComponent'>

/** Lets what stands after the rows know whether the last of them is drawn. */
export function useListEnd<Item>({ data, renderItem, ListFooterComponent: Footer }: Parts<Item>) {
  const count = data?.length ?? 0
  const list = useRef({ count, drawn: 0 }).current
  list.count = count
  // After a cut from 10 rows to 4, a mark of 10 falls to 4; otherwise it would never equal the
  // count.
  list.drawn = Math.min(list.drawn, count)

  const isDrawn = useCallback(() => list.drawn === list.count, [list])
  const draw = useCallback<NonNullable<typeof renderItem>>(
    info => {
      // Rows can be drawn again in any order, so the mark only rises here: index 4 makes it at
      // least 5.
      list.drawn = Math.max(list.drawn, info.index + 1)
      return renderItem?.(info) ?? null
    },
    [list, renderItem],
  )
  return {
    renderItem: draw,
    ListFooterComponent: Footer && (
      <ListEndContext value={isDrawn}>{isValidElement(Footer) ? Footer : <Footer />}</ListEndContext>
    ),
  }
}
