import type { PostImage } from '@/page/record/feed/PostBlock'

export const gap = 4
const inRow = 3

/** The shown pictures, row by row, how many more there are, and how much of the width they take. Four lie two by two where all are shown. */
export function gridOf<Picture>(images: readonly Picture[], isHidden: boolean) {
  const count = images.length
  const shown = isHidden ? images.slice(0, inRow) : images
  const isSquare = count === 4 && !isHidden
  const columns = isSquare ? 2 : Math.min(count, inRow)
  const rows = Array.from({ length: Math.ceil(shown.length / columns) }, (_, row) => {
    const from = row * columns
    return { from, pictures: shown.slice(from, from + columns) }
  })
  return { columns, rows, more: count - shown.length, share: isSquare ? 0.68 : 1 }
}

const square = { aspectRatio: 1, share: 0.6 }
const column = { aspectRatio: 1, share: 1 / 3 }

/** A single picture keeps its shape, within reason, and the wider it is the more room it takes. */
export function shapeOf({ w, h, x = w, y = h }: PostImage, mode?: string) {
  if (mode === 'square') return column
  if (!x || !y) return square
  const aspectRatio = Math.min(Math.max(x / y, 0.7), 1.8)
  return { aspectRatio, share: aspectRatio > 1.2 ? 0.72 : aspectRatio < 0.9 ? 0.5 : square.share }
}
