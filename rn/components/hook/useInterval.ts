import { useEffect, useRef } from 'react'

/** Runs the latest callback every so many milliseconds; with 0 or less there is no timer. */
export function useInterval(callback: () => void, delay: number) {
  const latest = useRef(callback)
  latest.current = callback

  useEffect(() => {
    if (delay <= 0) return
    const timer = setInterval(() => latest.current(), delay)
    return () => clearInterval(timer)
  }, [delay])
}
