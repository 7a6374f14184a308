import { host } from './host'

/** The app goes to the background with the whole browser window, not when the panel beside the phone is used. */
export function followFocus() {
  const outermost = window.top ?? window
  const closed = new AbortController()
  let inFront = true

  const check = () => {
    const now = outermost.document.hasFocus()
    if (now === inFront) return
    inFront = now
    host.pages.setInFront(now)
  }

  for (const view of new Set([window, outermost])) {
    for (const type of ['focus', 'blur']) view.addEventListener(type, check, { signal: closed.signal })
  }
  addEventListener('pagehide', () => closed.abort())
}
