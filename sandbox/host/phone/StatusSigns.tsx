/*
 * Draws the clock and the signs at the top of the screen, and tells the styles whether the page in
 * front is light. The time is local state, the rest comes from the host's stores.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { host } from './host'

const now = () => new Date().toLocaleTimeString('zh-CN', { hour: '2-digit', minute: '2-digit', hour12: false })

/** The status bar: the app draws under it. */
export const StatusSigns = observer(function StatusSigns() {
  const [time, setTime] = useState(now)
  useEffect(() => {
    // The clock shows minutes only, so checking every five seconds keeps it at most about that far
    // behind.
    const timer = setInterval(() => setTime(now()), 5000)
    return () => clearInterval(timer)
  }, [])

  // Only the topmost overlay counts: pictures there switch data-light off.
  const overPicture = host.overlays.shown.at(-1)?.kind === 'images'
  return (
    <div className="status-bar" data-light={host.pages.front?.light && !overPicture} aria-hidden="true">
      <span>{time}</span>
      <svg viewBox="0 0 56 14" aria-hidden="true">
        <path d="M1 10h2v3H1zM5 8h2v5H5zM9 5h2v8H9zM13 2h2v11h-2z" />
        <path d="M26 13 19.5 5.6a9.6 9.6 0 0 1 13 0z" />
        <rect x="37.5" y="2.5" width="15" height="9" rx="2.5" fill="none" stroke="currentColor" />
        <rect x="39.5" y="4.5" width="9" height="5" rx="1" />
        <path d="M54 5.5v3a1.8 1.8 0 0 0 0-3z" />
      </svg>
    </div>
  )
})
