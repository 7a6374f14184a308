import type { GradientLine } from '@/components/motion/gradientPoints'

export interface BoxSize {
  width: number
  height: number
}

/** Whether a gradient is the same in boxes of every shape. */
export const isStraight = ({ start, end }: GradientLine) => isSame(start.x, end.x) || isSame(start.y, end.y)

const isSame = (a: number, b: number) => Math.abs(a - b) < 1e-9

/**
 * The gradient as the platform's background image. That knows an angle only, and measures the stops along a line of its
 * own: through the middle of the box, and as long as makes its ends meet the corners.
 */
export function gradientImage(
  { start, end }: GradientLine,
  colors: readonly string[],
  locations: readonly number[] | undefined,
  { width, height }: BoxSize,
) {
  const across = (end.x - start.x) * width
  const down = (end.y - start.y) * height
  const angle = Math.atan2(across, -down)
  const sin = Math.sin(angle)
  const cos = Math.cos(angle)
  const length = Math.abs(width * sin) + Math.abs(height * cos) || 1
  const placeOf = (x: number, y: number) => 0.5 + ((x - 0.5) * width * sin - (y - 0.5) * height * cos) / length

  const first = placeOf(start.x, start.y)
  const last = placeOf(end.x, end.y)
  const stops = colors.map((color, index) => {
    const share = locations?.[index] ?? index / (colors.length - 1)
    return `${color} ${short((first + (last - first) * share) * 100)}%`
  })
  return `linear-gradient(${short((angle * 180) / Math.PI)}deg, ${stops.join(', ')})`
}

/** The platform does not read numbers like 1e-15. */
const short = (value: number) => Number(value.toFixed(3))
