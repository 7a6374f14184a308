/**
 * Types `lettering` for callers; without a `weight`, 700 is used.
 */
interface Line {
  x: number
  y: number
  size: number
  colour: string
  weight?: number
}

export function lettering(text: string, line: Line): string
