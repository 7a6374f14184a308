/** A place in a box, as shares of its width and height. */
export interface Point {
  x: number
  y: number
}

/** A gradient runs from its first colour at `start` to its last at `end`. */
export interface GradientLine {
  start: Point
  end: Point
}

const leftToRight: GradientLine = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } }

/** The ends of a gradient at an angle: 0 runs up, 90 to the right, 45 from corner to corner. */
export function gradientPoints(degree: unknown): GradientLine {
  if (typeof degree !== 'number' || !Number.isFinite(degree)) return leftToRight

  const angle = (degree * Math.PI) / 180
  const right = Math.sin(angle)
  const down = -Math.cos(angle)
  // As far as the box reaches: one of the two ends on opposite edges.
  const reach = 0.5 / Math.max(Math.abs(right), Math.abs(down))
  return {
    start: { x: 0.5 - right * reach, y: 0.5 - down * reach },
    end: { x: 0.5 + right * reach, y: 0.5 + down * reach },
  }
}
