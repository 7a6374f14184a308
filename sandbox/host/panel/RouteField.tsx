/*
 * An address field for the phone: it holds a draft of the route, opens it on submit and has a
 * button to go back. The draft is separate from the route in front, so typing changes nothing
 * until the form is sent, and Escape restores the route.
 */
import { useState } from 'react'
import { Icon } from './Icon'

interface Props {
  open: string
  onOpen: (target: string) => void
  /**
   * Without it the back button is disabled.
   */
  onBack?: () => void
}

/** Shows the route of the page in front, and opens any other. */
export function RouteField({ open, onOpen, onBack }: Props) {
  // Only the first value of open is taken as the draft. ScreenSection gives the field open as its
  // key, so a new route mounts a new field with a fresh draft.
  const [route, setRoute] = useState(open)

  return (
    <form
      className="field route"
      onSubmit={event => {
        // Without this the browser would submit the form itself and load the panel anew.
        event.preventDefault()
        if (route.trim()) onOpen(route.trim())
      }}
    >
      <button type="button" className="plain" aria-label="返回" title="返回" disabled={!onBack} onClick={onBack}>
        <Icon shape="back" />
      </button>
      <input
        type="text"
        inputMode="url"
        enterKeyHint="go"
        autoCapitalize="off"
        autoComplete="off"
        spellCheck={false}
        aria-label="路由"
        placeholder="页面名或路由"
        value={route}
        onChange={event => setRoute(event.target.value)}
        onFocus={event => event.target.select()}
        onKeyDown={event => event.key === 'Escape' && setRoute(open)}
      />
      <button type="submit" className="plain" aria-label="打开路由" title="打开路由">
        <Icon shape="enter" />
      </button>
    </form>
  )
}
