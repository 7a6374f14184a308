import { useEffect, useRef } from 'react'
import type { LayoutChangeEvent, LayoutRectangle, ScrollView, ScrollViewProps } from 'react-native'
import { getNextTabScrollX } from '@/components/tab/tabScroll'

/**
 * Keeps the active tab of a scrolling row in sight. The row takes `scrollProps`, with the caller's own handlers in them;
 * each tab's layout goes to `placeTab`.
 */
export function useTabInSight(activeTab: number, own: ScrollViewProps = {}) {
  const ref = useRef<ScrollView>(null)
  const row = useRef({ currentOffsetX: 0, viewportWidth: 0, contentWidth: 0 }).current
  const layouts = useRef<Record<number, LayoutRectangle>>({}).current

  const show = (animated: boolean) => {
    const x = getNextTabScrollX({ ...row, tabLayout: layouts[activeTab] })
    if (x !== undefined) ref.current?.scrollTo({ x, animated })
  }
  const latest = useRef(show)
  latest.current = show
  // biome-ignore lint/correctness/useExhaustiveDependencies: another tab has become active
  useEffect(() => latest.current(true), [activeTab])

  const scrollProps = {
    horizontal: true,
    showsHorizontalScrollIndicator: false,
    scrollEventThrottle: 16,
    ...own,
    ref,
    onScroll(event) {
      row.currentOffsetX = event.nativeEvent.contentOffset.x
      own.onScroll?.(event)
    },
    onLayout(event) {
      row.viewportWidth = event.nativeEvent.layout.width
      own.onLayout?.(event)
      show(false)
    },
    onContentSizeChange(width, height) {
      row.contentWidth = width
      own.onContentSizeChange?.(width, height)
      show(false)
    },
  } satisfies ScrollViewProps & { ref: typeof ref }

  const placeTab = ({ nativeEvent: { layout } }: LayoutChangeEvent, index: number) => {
    layouts[index] = layout
    if (index === activeTab) show(false)
  }
  return { scrollProps, placeTab }
}
