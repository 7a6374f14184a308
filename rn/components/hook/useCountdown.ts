import { use, useEffect, useState } from 'react'
import { PageStateContext } from '@/core/page/PageStateContext'

const second = 1000

/** Counts the time down to a moment, once that is known. Without time left, or under another page, it has no timer. */
export function useCountdown(end?: number) {
  const [left, setLeft] = useState(0)
  const [expired, setExpired] = useState(false)
  const isInFront = use(PageStateContext).appState === 'running'

  useEffect(() => {
    if (end === undefined) return
    const take = () => {
      const left = end - Date.now()
      setLeft(Math.max(0, left))
      setExpired(left <= 0)
      return left > 0
    }
    if (!take() || !isInFront) return
    const timer = setInterval(() => take() || clearInterval(timer), second)
    return () => clearInterval(timer)
  }, [end, isInFront])

  return { left, expired }
}

/** Hours, minutes and seconds. */
export function clockOf(left: number) {
  const seconds = Math.floor(left / second)
  return [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
}
