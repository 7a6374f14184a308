import { useRef, useState } from 'react'
import { Icon } from './Icon'

/** Opens the drawer in a narrow window. It can be moved along the edge, off whatever it covers. */
export function Opener({ onOpen }: { onOpen: () => void }) {
  const [top, setTop] = useState<number>()
  const pressedAt = useRef(0)

  return (
    <button
      type="button"
      className="opener"
      aria-label="打开控制台"
      style={{ top }}
      onPointerDown={event => {
        pressedAt.current = event.clientY
        event.currentTarget.setPointerCapture(event.pointerId)
      }}
      onPointerMove={event => {
        const isMoved = top !== undefined || Math.abs(event.clientY - pressedAt.current) > 8
        if (event.buttons && isMoved) setTop(Math.min(Math.max(event.clientY, 24), innerHeight - 24))
      }}
      onClick={event => {
        if (!event.detail || Math.abs(event.clientY - pressedAt.current) <= 8) onOpen()
      }}
    >
      <Icon shape="switches" />
    </button>
  )
}
