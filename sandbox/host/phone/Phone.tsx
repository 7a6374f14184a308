/*
 * Puts the pages, the overlays and the status bar into one phone element, in that order. The
 * keyboard is its sibling, outside the element that dragToScroll is attached to.
 */
import { useEffect, useRef } from 'react'
import { dragToScroll } from './dragToScroll'
import { Keyboard } from './Keyboard'
import { OverlayLayer } from './OverlayLayer'
import { PageLayer } from './PageLayer'
import { StatusSigns } from './StatusSigns'
import { switches } from './switches'

export function Phone() {
  const phone = useRef<HTMLDivElement>(null)
  useEffect(() => dragToScroll(phone.current as HTMLElement), [])

  return (
    <>
      <div ref={phone} className="phone">
        <PageLayer />
        <OverlayLayer />
        <StatusSigns />
      </div>
      {switches.keyboard === 'on' && <Keyboard />}
    </>
  )
}
