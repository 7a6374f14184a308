/*
 * Shows a set of pictures side by side in a strip one picture wide, and lets the strip's scroll
 * position decide which one counts as current. Swipes and arrow keys both only scroll; the scroll
 * handler then works out the index that the counter shows. A tap closes the viewer through
 * host.overlays, as does leaving by the bar of actions.
 */
import { useEffect, useRef, useState } from 'react'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ImageViewer } from '../native/Overlay'
import { host } from './host'
import { PictureBar } from './PictureBar'

/** Full-screen pictures: swipe or arrow keys to turn, tap to close. */
export function ImageViewerView({ viewer }: { viewer: ImageViewer }) {
  const { urls, index, actions } = viewer
  const strip = useRef<HTMLDivElement>(null)
  const [current, setCurrent] = useState(index)

  // Does not touch current: the scrolling it starts reports back through onScroll. With a strip
  // 390 wide, to = 2 scrolls to 780, and 780 / 390 gives index 2, shown as 3.
  const turnTo = (to: number, behavior: ScrollBehavior) =>
    strip.current?.scrollTo({ left: to * strip.current.clientWidth, behavior })
  const onKey = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === 'ArrowLeft') turnTo(current - 1, 'smooth')
    if (key === 'ArrowRight') turnTo(current + 1, 'smooth')
  })

  useEffect(() => {
    // Jumps without animation, so that the viewer opens on the asked picture instead of sliding
    // past the earlier ones.
    strip.current?.scrollTo({ left: index * strip.current.clientWidth, behavior: 'instant' })
    const turn = (event: KeyboardEvent) => onKey(event)
    addEventListener('keydown', turn)
    return () => removeEventListener('keydown', turn)
  }, [index])

  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the Escape key closes whatever lies on top
    <div className="images" role="dialog" aria-label="图片" onClick={() => host.overlays.close(viewer)}>
      <div
        ref={strip}
        className="images-strip"
        onScroll={({ currentTarget }) => setCurrent(Math.round(currentTarget.scrollLeft / currentTarget.clientWidth))}
      >
        {urls.map((url, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same picture may come twice
          <img key={at} className="images-picture" src={url} alt={`第 ${at + 1} 张`} draggable={false} />
        ))}
      </div>
      <span className="images-count">
        {current + 1} / {urls.length}
      </span>
      {actions && <PictureBar actions={actions} onLeave={() => host.overlays.close(viewer)} />}
    </div>
  )
}
