import { type RefObject, useRef } from 'react'
import type { FlatListProps } from 'react-native'

interface Props<Item>
  extends Pick<FlatListProps<Item>, 'data' | 'horizontal' | 'numColumns' | 'onEndReached' | 'onContentSizeChange'> {
  initialNumToRender: number
}

/**
 * The platform looks for the end of a list before it counts the first rows as drawn. Where these do not fill the list,
 * nothing can be scrolled, and nobody would ever ask for the next page.
 */
export function useShortList<Item>(props: Props<Item>, listHeight: RefObject<number>) {
  const { data, horizontal, numColumns = 1, initialNumToRender, onEndReached, onContentSizeChange } = props
  const count = data?.length ?? 0
  const wasEmpty = useRef(false)
  if (count === 0) wasEmpty.current = true

  return (width: number, height: number) => {
    onContentSizeChange?.(width, height)
    if (count === 0 || !wasEmpty.current) return
    wasEmpty.current = false
    // Further rows change the size once more, and the platform then finds the end by itself.
    const isShort = Math.ceil(count / numColumns) <= initialNumToRender && height < listHeight.current
    if (isShort && !horizontal) onEndReached?.({ distanceFromEnd: 0 })
  }
}
