import { createEvent, fireEvent } from '@testing-library/react'

/** A tap of a finger. `fireEvent.click` has no place, as the presses of a keyboard or a screen reader. */
export function tapAt(view: Element, pageX = 100, pageY = 300) {
  const click = createEvent.click(view)
  Object.defineProperties(click, { pageX: { value: pageX }, pageY: { value: pageY } })
  fireEvent(view, click)
}
