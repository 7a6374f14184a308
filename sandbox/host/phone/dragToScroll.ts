/** The mouse draws lists as a finger would. Answers how to stop. */
export function dragToScroll(phone: HTMLElement) {
  const start = (press: MouseEvent) => {
    const target = press.target as HTMLElement
    if (press.button !== 0 || target.closest('input, textarea, [contenteditable], iframe')) return
    let drag: ReturnType<typeof beginDrag> | undefined

    const move = (event: MouseEvent) => {
      const [x, y] = [event.clientX - press.clientX, event.clientY - press.clientY]
      if (!drag) {
        if (Math.hypot(x, y) < 6) return
        const axis = Math.abs(y) > Math.abs(x) ? 'y' : 'x'
        const list = findScrollable(target, axis)
        if (!list) return end()
        drag = beginDrag(list, axis)
        // What was pressed is not tapped any more.
        target.dispatchEvent(new MouseEvent('dragstart', { bubbles: true, cancelable: true }))
      }
      drag.move(x, y)
    }
    const end = () => {
      removeEventListener('mousemove', move, true)
      removeEventListener('mouseup', end, true)
      if (!drag) return
      drag.end()
      const swallow = (click: Event) => click.stopPropagation()
      addEventListener('click', swallow, { capture: true, once: true })
      setTimeout(() => removeEventListener('click', swallow, true))
    }
    addEventListener('mousemove', move, true)
    addEventListener('mouseup', end, true)
  }

  phone.addEventListener('mousedown', start, true)
  return () => phone.removeEventListener('mousedown', start, true)
}

export function findScrollable(from: HTMLElement, axis: 'x' | 'y') {
  for (let node: HTMLElement | null = from; node; node = node.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(node)
    const overflows = axis === 'y' ? node.scrollHeight > node.clientHeight : node.scrollWidth > node.clientWidth
    if (overflows && /auto|scroll/.test(axis === 'y' ? overflowY : overflowX)) return node
  }
}

/** Paged lists that are still on their way to a page. */
const turning = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>()

function beginDrag(list: HTMLElement, axis: 'x' | 'y') {
  const side = axis === 'y' ? 'top' : 'left'
  const start = axis === 'y' ? list.scrollTop : list.scrollLeft
  const size = axis === 'y' ? list.clientHeight : list.clientWidth
  // An inverted list stands on its head.
  const direction = axis === 'y' && new DOMMatrix(getComputedStyle(list).transform).d < 0 ? -1 : 1
  const snaps = turning.has(list) || getComputedStyle(list).scrollSnapType.includes('mandatory')
  clearTimeout(turning.get(list))
  // A wheel has small steps and runs on; a paged list turns one page at a time. The app's lists hold theirs in a box.
  const item = list.firstElementChild?.firstElementChild
  const step = Number(list.dataset.step) || (axis === 'y' ? item?.clientHeight : item?.clientWidth) || size
  // Not `scrollTo`: the app's lists put a method of their own in its place.
  const scroll = (to: number, behavior: ScrollBehavior) => list.scroll({ [side]: to, behavior })

  let moved = 0
  let speed = 0
  let last = performance.now()
  if (snaps) list.style.scrollSnapType = 'none'

  return {
    move(x: number, y: number) {
      const distance = direction * (axis === 'y' ? y : x)
      const now = performance.now()
      speed = Math.max(-3, Math.min(3, (distance - moved) / Math.max(1, now - last)))
      moved = distance
      last = now
      scroll(start - moved, 'instant')
    },

    /** A paged list goes on to the next page at most, any other runs out, and stops at a step when it has some. */
    end() {
      const aim = start - moved - (performance.now() - last < 60 ? speed * 300 : 0)
      if (!snaps) return scroll(aim, 'smooth')

      const steps = Math.round((aim - start) / step)
      const turn = step === size ? Math.max(-1, Math.min(1, steps)) : steps
      scroll((Math.round(start / step) + turn) * step, 'smooth')
      const arrive = () => {
        turning.delete(list)
        list.style.removeProperty('scroll-snap-type')
      }
      turning.set(list, setTimeout(arrive, 500))
    },
  }
}
