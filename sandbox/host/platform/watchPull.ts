interface PullHandlers {
  /** How far the list is pulled down, in points. */
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

/** A finger that moves less still presses what lies under it. */
const slack = 8

/** Pulls that a list has for itself. The views around it leave them alone. */
const taken = new WeakSet<Event>()

/**
 * Tells when a list that stands at its top is pulled further: by a finger, the mouse, or the wheel. The list can also be a
 * view that holds the one which scrolls.
 */
export function watchPull(list: HTMLElement, { onPull, onRelease }: PullHandlers) {
  const stop = new AbortController()
  const listen = <Type extends keyof HTMLElementEventMap>(
    type: Type,
    handler: (event: HTMLElementEventMap[Type]) => void,
    target: HTMLElement | Document = list,
  ) => target.addEventListener(type, handler as EventListener, { signal: stop.signal, passive: false })

  let distance = 0
  const pull = (next: number) => {
    distance = next
    onPull(next)
  }
  const release = () => {
    startY = undefined
    if (distance > 0) onRelease(distance)
    distance = 0
  }

  let pressed: EventTarget | null = null
  const isAtTop = () => {
    for (let node = pressed as HTMLElement | null; node; node = node === list ? null : node.parentElement)
      if (node.scrollTop > 0) return false
    return true
  }
  /** Answers whether a pull may begin. */
  const take = (event: Event) => {
    pressed = event.target
    if (taken.has(event)) return false
    taken.add(event)
    return isAtTop()
  }

  let startY: number | undefined
  const start = (event: Event, y = 0) => {
    startY = take(event) ? y : undefined
  }
  const move = (y: number, event: Event) => {
    if (startY === undefined) return
    if (!isAtTop()) return release()
    const next = Math.max(0, y - startY)
    if (next > 0 && event.cancelable) event.preventDefault()
    // As when a list scrolls: what was pressed in it is let go.
    if (next > slack && distance <= slack) list.dispatchEvent(new Event('scroll'))
    if (next !== distance) pull(next)
  }

  listen('touchstart', event => start(event, event.touches[0]?.clientY))
  listen('touchmove', event => move(event.touches[0]?.clientY ?? 0, event))
  listen('touchend', release)
  listen('touchcancel', release)
  listen('mousedown', event => start(event, event.clientY))
  listen('mousemove', event => move(event.clientY, event), document)
  listen('mouseup', release, document)

  // A wheel that runs out at the top is no pull: only one that starts there.
  let lastTurn = 0
  let startedAtTop = false
  let rest: ReturnType<typeof setTimeout>
  listen('wheel', event => {
    const { deltaY, timeStamp } = event
    const isMine = take(event)
    if (timeStamp - lastTurn > 200) startedAtTop = isMine
    lastTurn = timeStamp
    if (!startedAtTop || !isMine || (deltaY >= 0 && distance === 0)) return
    pull(Math.max(0, distance - deltaY))
    clearTimeout(rest)
    rest = setTimeout(release, 150)
  })

  return () => {
    clearTimeout(rest)
    stop.abort()
  }
}
