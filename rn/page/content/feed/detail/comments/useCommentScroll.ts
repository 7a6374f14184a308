import { useCallback, useEffect, useRef } from 'react'
import type { FlatList, View } from 'react-native'
import { measureLayout } from '@/components/layout/measure'
import type { DetailRow } from '@/page/content/feed/detail/comments/detailRows'

/** Above the first comment stay the last words of what it is about. */
const inSight = 60

/** What belongs to a post is here by then. A wheel moves the list without a finger. */
const patience = 5000

/**
 * Brings the comments to the top of the list, a moment after they were asked for. There they stay for a while,
 * unless a finger moves the list: pictures, gifts and offers above them come when they come.
 */
export function useCommentScroll() {
  const list = useRef<FlatList<DetailRow>>(null)
  const header = useRef<View>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isHeld = useRef(false)
  useEffect(() => () => clearTimeout(timer.current), [])

  const holdComments = useCallback(async () => {
    if (!isHeld.current || !header.current) return
    const { height } = await measureLayout(header.current)
    if (isHeld.current) list.current?.scrollToOffset({ offset: Math.max(0, height - inSight) })
  }, [])
  const scrollToRow = useCallback((index: number) => {
    clearTimeout(timer.current)
    isHeld.current = false
    if (index < 0) return
    timer.current = setTimeout(() => list.current?.scrollToIndex({ index, viewPosition: 0.5 }), 250)
  }, [])
  const releaseComments = useCallback(() => {
    isHeld.current = false
  }, [])
  const scrollToComments = useCallback(() => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      isHeld.current = true
      holdComments()
      timer.current = setTimeout(releaseComments, patience)
    }, 250)
  }, [holdComments, releaseComments])
  return { list, header, scrollToComments, scrollToRow, holdComments, releaseComments }
}
