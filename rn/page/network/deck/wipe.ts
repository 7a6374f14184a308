/** What is left of one line of a cover: where each piece begins and ends. */
export type Line = readonly (readonly [start: number, end: number])[]

export interface Point {
  x: number
  y: number
}

export const lineHeight = 4
const radius = 26

export const coverOf = (width: number, height: number): Line[] =>
  Array.from({ length: Math.ceil(height / lineHeight) }, () => [[0, width]])

const cut = (line: Line, from: number, to: number): Line =>
  line.some(([start, end]) => start < to && end > from)
    ? line.flatMap(([start, end]) => {
        const rest: Line = [
          [start, Math.min(end, from)],
          [Math.max(start, to), end],
        ]
        return rest.filter(([start, end]) => end > start)
      })
    : line

/** Takes away what a finger touches on its way. Lines that it did not touch stay the same. */
export function wipe(cover: readonly Line[], from: Point, to: Point): readonly Line[] {
  const steps = Math.max(1, Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / (radius / 2)))
  const touched = Array.from({ length: steps + 1 }, (_, step) => ({
    x: from.x + ((to.x - from.x) * step) / steps,
    y: from.y + ((to.y - from.y) * step) / steps,
  }))
  return cover.map((line, place) =>
    touched.reduce((rest, { x, y }) => {
      const distance = (place + 0.5) * lineHeight - y
      if (Math.abs(distance) >= radius) return rest
      const half = Math.sqrt(radius ** 2 - distance ** 2)
      return cut(rest, x - half, x + half)
    }, line),
  )
}

/** From 1 for an untouched cover to 0. */
export function shareLeft(cover: readonly Line[], width: number) {
  const left = cover.flat().reduce((sum, [start, end]) => sum + end - start, 0)
  return left / (cover.length * width)
}
