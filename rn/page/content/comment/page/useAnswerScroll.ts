import { useCallback, useEffect, useRef } from 'react'
import type { FlatList } from 'react-native'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** Above an answer the last words of what it answers stay in sight. */
const viewOffset = 60
/** By then the board is closed, and the rows are drawn. */
const delay = 250

/** Brings an answer to the top of the list, a moment after it was asked for. */
export function useAnswerScroll() {
  const list = useRef<FlatList<CommentRecord>>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const scrollToAnswer = useCallback((index: number) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => list.current?.scrollToIndex({ index, viewOffset }), delay)
  }, [])
  return { scrollToAnswer, listProps: { listRef: list } }
}
