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

function findScrollable(from: HTMLElement, axis: 'x' | 'y') {
  for (let node: HTMLElement | null = from; node; node = node.parentElement) {
    const { overflowX, overflowY } = getComputedStyle(node)
    const overflows = axis === 'y' ? node.scrollHeight > node.clientHeight : node.scrollWidth > node.clientWidth
    if (overflows && /auto|scroll/.test(axis === 'y' ? overflowY : overflowX)) return node
  }
}

function beginDrag(list: HTMLElement, axis: 'x' | 'y') {
  const [left, top] = [list.scrollLeft, list.scrollTop]
  const pages = getComputedStyle(list).scrollSnapType.includes('mandatory')
  let moved = 0
  let speed = 0
  let last = performance.now()
  if (pages) list.style.scrollSnapType = 'none'

  return {
    move(x: number, y: number) {
      const [distance, now] = [axis === 'y' ? y : x, performance.now()]
      speed = (distance - moved) / Math.max(1, now - last)
      moved = distance
      last = now
      list.scrollTo(axis === 'y' ? { top: top - y, behavior: 'instant' } : { left: left - x, behavior: 'instant' })
    },
    /** A paged list goes to its next page, any other runs on for a while. */
    end() {
      if (performance.now() - last > 60) speed = 0
      if (!pages) return list.scrollBy({ [axis === 'y' ? 'top' : 'left']: -speed * 300, behavior: 'smooth' })

      const size = axis === 'y' ? list.clientHeight : list.clientWidth
      const aim = Math.round(((axis === 'y' ? top : left) - moved - speed * 200) / size) * size
      list.addEventListener('scrollend', () => list.style.removeProperty('scroll-snap-type'), { once: true })
      list.scrollTo({ [axis === 'y' ? 'top' : 'left']: aim, behavior: 'smooth' })
    },
  }
}
