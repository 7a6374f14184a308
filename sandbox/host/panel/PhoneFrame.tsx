import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react'
import { type Switches, sizes } from '../Switches'
import type { Desk } from './useDesk'

/** Bezel and the least air around the phone, on both sides together. */
const around = 20 + 40

interface Props {
  size: Switches['size']
  loading: boolean
  frame: Desk['frame']
  /** Hears the keys that are pressed in the phone. */
  onKey: (event: KeyboardEvent) => void
}

/** The drawn phone, made smaller where the window has no room for it. */
export function PhoneFrame({ size, loading, frame, onKey }: Props) {
  const [width, height] = sizes[size]
  const stage = useRef<HTMLElement>(null)
  const [room, setRoom] = useState([width + around, height + around] as [number, number])

  useLayoutEffect(() => {
    const element = stage.current as HTMLElement
    const observer = new ResizeObserver(() => setRoom([element.clientWidth, element.clientHeight]))
    observer.observe(element)
    return () => observer.disconnect()
  }, [])

  const scale = Math.min(1, room[0] / (width + around), room[1] / (height + around))
  const drawn = { '--width': `${width}px`, '--height': `${height}px`, '--scale': scale } as CSSProperties

  return (
    <main ref={stage} className="stage">
      <div className="phone" style={drawn}>
        <iframe
          {...frame}
          title="手机"
          allow="clipboard-write; fullscreen"
          data-loading={loading}
          onLoad={event => {
            frame.onLoad()
            event.currentTarget.contentWindow?.addEventListener('keydown', onKey)
          }}
        />
      </div>
    </main>
  )
}
