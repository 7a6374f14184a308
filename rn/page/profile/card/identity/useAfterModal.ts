import { useEffect, useRef } from 'react'

/** How long a modal may take to go, before something else opens. */
const leaving = 500

/** Runs what follows a modal once that is gone, unless it was opened again or the page has gone too. */
export function useAfterModal(visible: boolean) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => {
    if (visible) clearTimeout(timer.current)
  }, [visible])
  useEffect(() => () => clearTimeout(timer.current), [])
  return (run: () => void) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(run, leaving)
  }
}
