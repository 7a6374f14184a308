import { useCallback, useInsertionEffect, useRef } from 'react'

/** The latest handler behind a function that stays the same. React's own keeps the first one in an observer or a memo. */
export function useEffectEvent<Args extends unknown[], Result>(handler: (...args: Args) => Result) {
  const latest = useRef(handler)
  useInsertionEffect(() => {
    latest.current = handler
  })
  return useCallback((...args: Args) => latest.current(...args), [])
}
