import type { Frame, Size } from '@/components/menu/placeMenu'

export const kindsHeight = 72
const padding = 8
/** The nearest that the kinds come to the edge of the screen. */
const edge = 8
const widest = 46

export interface KindsPlace {
  left: number
  top: number
  width: number
  kindWidth: number
}

/** In a row above the button, or below it where the screen ends. */
export function placeKinds(button: Frame, count: number, screen: Size, topInset = 0): KindsPlace {
  const kindWidth = Math.min(widest, (screen.width - 2 * edge - 2 * padding) / count)
  const width = kindWidth * count + 2 * padding
  const above = button.y - kindsHeight - 4
  const centred = button.x + (button.width - width) / 2
  return {
    left: Math.max(edge, Math.min(centred, screen.width - edge - width)),
    top: above >= topInset + edge ? above : button.y + button.height + 4,
    width,
    kindWidth,
  }
}

/** The kind at the finger, which may be a little above or below it; -1 for none. */
export function kindAt(x: number, y: number, { left, top, width, kindWidth }: KindsPlace) {
  const isNear = y > top - kindsHeight && y < top + kindsHeight + 4 && x >= left && x < left + width
  const last = Math.round((width - 2 * padding) / kindWidth) - 1
  return isNear ? Math.max(0, Math.min(last, Math.floor((x - left - padding) / kindWidth))) : -1
}
