import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { DeviceEventEmitter } from 'react-native-web'
import { findScrollable } from './dragToScroll'
import { host } from './host'
import { switches } from './switches'

const height = 280
const fields = ':read-write:not([virtualkeyboardpolicy=manual])'
const rows = ['qwertyuiop', 'asdfghjkl', '↑zxcvbnm←', '符，　。→']

/**
 * Rises while a text field has the focus, and on Android leaves the pages what is left of the screen. It is a picture:
 * whoever types uses the desk's.
 */
export const Keyboard = observer(function Keyboard() {
  const isUp = host.overlays.keyboard > 0
  useEffect(followFields, [])
  useEffect(() => (isUp ? tellOfIt() : undefined), [isUp])

  if (!isUp) return null
  return (
    <div className="keyboard" style={{ height }} aria-hidden="true">
      {rows.map(row => (
        <div key={row}>
          {[...row].map(key => (
            <span key={key}>{key}</span>
          ))}
        </div>
      ))}
    </div>
  )
})

function followFields() {
  const closed = new AbortController()
  const follow = ({ type, target }: Event) => {
    // The back button may have sent it away: the field has the focus still, and another tap on it brings it back.
    if (type === 'click' && target !== document.activeElement) return
    // One field may hand the focus to the next.
    setTimeout(() => host.overlays.set({ keyboard: document.activeElement?.matches(fields) ? height : 0 }))
  }
  for (const type of ['focusin', 'focusout', 'click']) {
    document.addEventListener(type, follow, { capture: true, signal: closed.signal })
  }
  return () => closed.abort()
}

function tellOfIt() {
  revealField(document.activeElement as HTMLElement)
  const tell = (what: 'Show' | 'Hide', height: number) => {
    const endCoordinates = { screenX: 0, screenY: innerHeight - height, width: innerWidth, height }
    const event = { duration: 0, easing: 'keyboard', endCoordinates }
    if (switches.platform === 'ios') DeviceEventEmitter.emit(`keyboardWill${what}`, event)
    DeviceEventEmitter.emit(`keyboardDid${what}`, event)
  }
  tell('Show', height)

  // On a phone, only the app and another field take the focus from a field.
  const keepFocus = (event: Event) => (event.target as Element).matches(fields) || event.preventDefault()
  document.addEventListener('mousedown', keepFocus)
  return () => {
    document.removeEventListener('mousedown', keepFocus)
    tell('Hide', 0)
  }
}

/** A list that gets shorter keeps the field in sight. What does not scroll stays covered. */
function revealField(field: HTMLElement) {
  const list = field.parentElement && findScrollable(field.parentElement, 'y')
  const hidden = list ? field.getBoundingClientRect().bottom - list.getBoundingClientRect().bottom : 0
  if (hidden > 0) list?.scroll({ top: list.scrollTop + hidden })
}
