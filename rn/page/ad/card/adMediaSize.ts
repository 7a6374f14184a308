import { clamp } from 'es-toolkit'

interface Source {
  width?: number
  height?: number
  /** Videos have other names for theirs. */
  w?: number
  h?: number
}

const upright = 3 / 4
const flattest = 4
const usual = 16 / 9

/** How large a picture or a video stands in an ad. An upright one has the whole width only where it shall be large. */
export function adMediaSize({ w = 0, h = 0, width = w, height = h }: Source, room: number, isLarge = false) {
  const ratio = width > 0 && height > 0 ? clamp(width / height, upright, flattest) : usual
  const shown = isLarge || ratio > 1.2 ? room : room * 0.6
  return { width: Math.round(shown), height: Math.round(shown / ratio) }
}
