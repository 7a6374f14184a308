interface PullHandlers {
  /** How far the list is pulled down, in points. */
  onPull: (distance: number) => void
  onRelease: (distance: number) => void
}

/** Tells when a list that stands at its top is pulled further: by a finger, the mouse, or the wheel. */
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

  let startY: number | undefined
  const start = (y = 0) => {
    startY = list.scrollTop <= 0 ? y : undefined
  }
  const move = (y: number, event: Event) => {
    if (startY === undefined) return
    if (list.scrollTop > 0) return release()
    const next = Math.max(0, y - startY)
    if (next > 0 && event.cancelable) event.preventDefault()
    if (next !== distance) pull(next)
  }

  listen('touchstart', ({ touches }) => start(touches[0]?.clientY))
  listen('touchmove', event => move(event.touches[0]?.clientY ?? 0, event))
  listen('touchend', release)
  listen('touchcancel', release)
  listen('mousedown', ({ clientY }) => start(clientY))
  listen('mousemove', event => move(event.clientY, event), document)
  listen('mouseup', release, document)

  // A wheel that runs out at the top is no pull: only one that starts there.
  let lastTurn = 0
  let startedAtTop = false
  let rest: ReturnType<typeof setTimeout>
  listen('wheel', ({ deltaY, timeStamp }) => {
    if (timeStamp - lastTurn > 200) startedAtTop = list.scrollTop <= 0
    lastTurn = timeStamp
    if (!startedAtTop || list.scrollTop > 0 || (deltaY >= 0 && distance === 0)) return
    pull(Math.max(0, distance - deltaY))
    clearTimeout(rest)
    rest = setTimeout(release, 150)
  })

  return () => {
    clearTimeout(rest)
    stop.abort()
  }
}
