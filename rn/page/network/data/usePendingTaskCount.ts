import { useRef, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { requestAnswered } from '@/page/network/friendBroadcasts'

/**
 * For callers who name it: friend requests that wait for the member. Their number follows the answers that are given on
 * other pages.
 */
export default function usePendingTaskCount<Tasks extends { total?: number }>(given: Tasks) {
  const [known, setKnown] = useState(given.total)
  const [total, setTotal] = useState(given.total)
  const [close, setClose] = useState(false)
  // Some requests are announced twice.
  const answered = useRef(new Set<string>())

  if (given.total !== known) {
    setKnown(given.total)
    if (given.total !== undefined) setTotal(given.total)
  }

  useBroadcast(requestAnswered, ({ id, done = 0 }) => {
    if (Math.trunc(done) <= 0 || answered.current.has(String(id))) return
    if (id !== undefined) answered.current.add(String(id))
    setTotal(left => left && Math.max(0, left - 1))
  })

  return { tasks: { ...given, total }, close, closeCard: () => setClose(true) }
}
