import { useEffect, useRef } from 'react'

/** Whether the component is still shown, for what comes of something that takes long. */
export function useStillThere() {
  const isThere = useRef(true)
  useEffect(() => {
    isThere.current = true
    return () => {
      isThere.current = false
    }
  }, [])
  return isThere
}
