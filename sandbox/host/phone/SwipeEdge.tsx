import { type PointerEvent, useRef } from 'react'
import { host } from './host'

interface SwipeEdgeProps {
  /** The page in front. */
  getPage: () => HTMLElement | null | undefined
  /** While the page is drawn aside, the one below is in sight. */
  onSwiping: (swiping: boolean) => void
}

/** The strip at the left edge from where a finger draws the page aside. */
export function SwipeEdge({ getPage, onSwiping }: SwipeEdgeProps) {
  const startX = useRef<number>(undefined)

  const start = (event: PointerEvent) => {
    event.currentTarget.setPointerCapture(event.pointerId)
    startX.current = event.clientX
    onSwiping(true)
  }
  const move = ({ clientX }: PointerEvent) => {
    if (startX.current === undefined) return
    getPage()?.style.setProperty('translate', `${Math.max(0, clientX - startX.current)}px`)
  }
  const end = ({ clientX, type }: PointerEvent) => {
    if (startX.current === undefined) return
    const distance = clientX - startX.current
    startX.current = undefined

    const page = getPage()
    const { front } = host.pages
    page?.style.setProperty('--from', `${Math.max(0, distance)}px`)
    if (type === 'pointerup' && distance > innerWidth / 4) host.back()
    // The app may keep the page. A closed one moves on from where it is.
    if (front === host.pages.front) page?.animate([{ translate: `${distance}px` }, { translate: 0 }], 200)
    page?.style.removeProperty('translate')
    onSwiping(false)
  }

  return (
    <div className="swipe-edge" onPointerDown={start} onPointerMove={move} onPointerUp={end} onPointerCancel={end} />
  )
}
