import { type HTMLAttributes, useEffect, useRef, useState } from 'react'

/** Takes the focus while it is there, and gives it back. A text field keeps it: to the app, it would have been left. */
export function Focused(props: HTMLAttributes<HTMLDivElement>) {
  const layer = useRef<HTMLDivElement>(null)
  const [before] = useState(() => document.activeElement)
  useEffect(() => {
    const isTyping = document.activeElement?.matches('input, textarea')
    if (!isTyping && !layer.current?.contains(document.activeElement)) layer.current?.focus({ preventScroll: true })
    return () => {
      const isNowhere = document.activeElement === document.body
      if (isNowhere && before instanceof HTMLElement) before.focus({ preventScroll: true })
    }
  }, [before])
  return <div {...props} ref={layer} tabIndex={-1} style={{ outline: 'none' }} />
}
