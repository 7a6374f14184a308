import { useEffect, useRef, useState } from 'react'

/** A popup with one of several contents. It opens a moment after something has happened, so that the member sees that first. */
export function useLatePopup<Content>() {
  // While the popup leaves, its content is still seen.
  const [popup, setPopup] = useState<{ content?: Content; isOpen: boolean }>({ isOpen: false })
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const openAfter = (ms: number, content: Content) => {
    timer.current = setTimeout(() => setPopup({ content, isOpen: true }), ms)
  }
  return { ...popup, openAfter, close: () => setPopup(({ content }) => ({ content, isOpen: false })) }
}
