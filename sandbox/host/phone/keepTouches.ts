/**
 * A phone tells a touch to the end to the view on which it began. Browsers then click whatever lies there by now: a menu
 * that a long press has opened would close with it.
 */
export function keepTouches() {
  const end = (event: TouchEvent) => {
    const [touch] = event.changedTouches
    const touched = event.target as Node
    const above = touch && document.elementFromPoint(touch.clientX, touch.clientY)
    if (above && event.cancelable && !touched.contains(above) && !above.contains(touched)) event.preventDefault()
  }
  addEventListener('touchend', end, { capture: true, passive: false })
}
