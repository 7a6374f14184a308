import { clamp } from 'es-toolkit'

/** A view's frame in the window. */
export interface Frame {
  x: number
  y: number
  width: number
  height: number
}

export const tipWidth = 246
const margin = 16
const arrowWidth = 12
/** As far right as the arrow stands in the note. */
const lastArrow = 214

/** Where a note stands that points down at a button of the toolbar; nowhere while the button is not wholly in sight. */
export function toolTipPosition(toolbar: Frame, button: Frame, isNewStyle = true) {
  const left = button.x - toolbar.x
  const top = button.y - toolbar.y
  const isMeasured = [toolbar.width, toolbar.height, button.width, button.height].every(size => size > 0)
  const isInside =
    left >= 0 && top >= 0 && left + button.width <= toolbar.width && top + button.height <= toolbar.height
  if (!isMeasured || !isInside) return undefined

  const centre = left + button.width / 2
  const tipLeft = clamp(centre - tipWidth / 2, margin, Math.max(margin, toolbar.width - tipWidth - margin))
  const iconTop = top + (button.height - (isNewStyle ? 18 : 17)) / 2
  return {
    left: tipLeft,
    arrowOffset: clamp(centre - tipLeft - arrowWidth / 2, margin, lastArrow),
    bottom: Math.max(0, toolbar.height - iconTop + 4),
  }
}
