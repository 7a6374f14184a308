import { createRequire } from 'node:module'
import { openSync } from 'fontkit'

// Outlines, not text: a picture must come out the same whatever fonts a machine has.
const { resolve } = createRequire(import.meta.url)
const ranges = createRequire(import.meta.url)('@fontsource-variable/noto-sans-sc/unicode.json')
const fonts = new Map()

const isWithin = (range, code) => {
  const [first, last = first] = range
    .slice(2)
    .split('-')
    .map(hex => Number.parseInt(hex, 16))
  return code >= first && code <= last
}

function getGlyph(character, weight) {
  const code = character.codePointAt(0)
  const [subset] = Object.entries(ranges).find(([, text]) => text.split(',').some(range => isWithin(range, code)))
  const key = `${subset} ${weight}`
  if (!fonts.has(key)) {
    const file = `@fontsource-variable/noto-sans-sc/files/noto-sans-sc-${subset.replace(/[[\]]/g, '')}-wght-normal.woff2`
    fonts.set(key, openSync(resolve(file)).getVariation({ wght: weight }))
  }
  const font = fonts.get(key)
  return {
    path: font.glyphForCodePoint(code).path,
    advance: font.glyphForCodePoint(code).advanceWidth / font.unitsPerEm,
  }
}

/** A line of text of that size as a shape. It is centred on `x`, and its tallest sign on `y`. */
export function lettering(text, { x, y, size, colour, weight = 700 }) {
  const glyphs = [...text].map(character => getGlyph(character, weight))
  const width = glyphs.reduce((sum, { advance }) => sum + advance, 0) * size
  const tops = glyphs.map(({ path }) => path.bbox)
  const middle = (Math.min(...tops.map(box => box.minY)) + Math.max(...tops.map(box => box.maxY))) / 2
  let left = x - width / 2
  const shapes = glyphs.map(({ path, advance }) => {
    const shape = `<path transform="translate(${left} ${y}) scale(${size / 1000} ${-size / 1000}) translate(0 ${-middle})" d="${path.toSVG()}"/>`
    left += advance * size
    return shape
  })
  return `<g fill="${colour}">${shapes.join('')}</g>`
}
