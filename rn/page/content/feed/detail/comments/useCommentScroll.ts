import { useCallback, useEffect, useRef } from 'react'
import type { FlatList, View } from 'react-native'
import { measureLayout } from '@/components/layout/measure'
import type { DetailRow } from '@/page/content/feed/detail/comments/detailRows'

/** Above the first comment stay the last words of what it is about. */
const inSight = 60

/** Brings the comments to the top of the list, a moment after they were asked for. */
export function useCommentScroll() {
  const list = useRef<FlatList<DetailRow>>(null)
  const header = useRef<View>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const scrollToComments = useCallback(() => {
    clearTimeout(timer.current)
    const scroll = async () => {
      if (!header.current) return
      // Only now is it known what stands there: gifts and offers come when they come.
      const { height } = await measureLayout(header.current)
      list.current?.scrollToOffset({ offset: Math.max(0, height - inSight) })
    }
    timer.current = setTimeout(scroll, 250)
  }, [])
  return { list, header, scrollToComments }
}
