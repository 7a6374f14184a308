import { useCallback, useEffect, useRef } from 'react'
import type { FlatList } from 'react-native'
import type { DetailRow } from '@/page/content/feed/detail/comments/detailRows'

/** Above the first comment stay the last words of what it is about. */
const inSight = 60

/** Brings the comments to the top of the list, a moment after they were asked for. */
export function useCommentScroll() {
  const list = useRef<FlatList<DetailRow>>(null)
  const headerHeight = useRef(0)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const scrollToComments = useCallback(() => {
    clearTimeout(timer.current)
    const scroll = () => list.current?.scrollToOffset({ offset: Math.max(0, headerHeight.current - inSight) })
    timer.current = setTimeout(scroll, 250)
  }, [])
  return { list, headerHeight, scrollToComments }
}
