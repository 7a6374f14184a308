import { useEffect, useState } from 'react'

const second = 1000

/** Counts the time down to a moment, once that is known. It has no timer when nothing is left. */
export function useCountdown(end?: number) {
  const [left, setLeft] = useState(0)
  const [expired, setExpired] = useState(false)

  useEffect(() => {
    if (end === undefined) return
    const take = () => {
      const left = end - Date.now()
      setLeft(Math.max(0, left))
      setExpired(left <= 0)
      return left > 0
    }
    if (!take()) return
    const timer = setInterval(() => take() || clearInterval(timer), second)
    return () => clearInterval(timer)
  }, [end])

  return { left, expired }
}

/** Hours, minutes and seconds. */
export function clockOf(left: number) {
  const seconds = Math.floor(left / second)
  return [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
}
