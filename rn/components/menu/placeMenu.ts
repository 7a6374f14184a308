import type { View } from 'react-native'

export interface Size {
  width: number
  height: number
}

/** A view's place in the window. */
export interface Frame extends Size {
  x: number
  y: number
}

export interface MenuLayouts {
  /** Where the menu may lie. */
  area: Frame
  trigger: Frame
  options: Size
}

/** The nearest that a menu comes to the edge of its area. */
export const menuMargin = 8

/** Below the trigger, or above it where there is more room; on the trigger's side of the area, and never out of it. */
export function placeMenu({ area, trigger, options }: MenuLayouts) {
  const triggerRight = trigger.x + trigger.width
  const triggerBottom = trigger.y + trigger.height
  const isRight = trigger.x + triggerRight > 2 * area.x + area.width
  const isAbove =
    triggerBottom + options.height + menuMargin > area.y + area.height && trigger.y - area.y > options.height

  const within = (wanted: number, start: number, room: number) =>
    Math.max(start + menuMargin, Math.min(wanted, start + room - menuMargin))
  return {
    left: within(isRight ? triggerRight - options.width : trigger.x, area.x, area.width - options.width),
    top: within(isAbove ? trigger.y - options.height : triggerBottom, area.y, area.height - options.height),
  }
}

export const frameOf = (view: View | null | undefined) =>
  new Promise<Frame | undefined>(resolve => {
    if (view) view.measureInWindow((x, y, width, height) => resolve({ x, y, width, height }))
    else resolve(undefined)
  })
