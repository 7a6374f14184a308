/*
 * Draws the marks beside search rows: ranks, labels and small signs. Many entries are generated,
 * with keys put together from a number or a colour's name, so they cannot be found by searching
 * for the whole key.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, red } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { building, ring, star } from './shapes/signs.mjs'

const quiet = '#84878f'

/**
 * The number picks the ground and is also written on it, so it has to start at 1.
 */
const rank = number => {
  // The list counts from 0, so 1 takes the first colour. From 4 on the lookup gives undefined and
  // the quiet grey steps in.
  const colour = ['#f5432f', '#f2711c', '#dc9200'][number - 1] ?? quiet
  const digits = lettering(`${number}`, { x: 10, y: 10, size: 13, colour: '#fff', weight: 800 })
  return picture(20, 20, `<rect width="20" height="20" rx="5" fill="${colour}"/>${digits}`)
}

const spark =
  '<path d="M12 3.5c.9 4.900 3.100 7.300 8.500 8.500-5.400 1.200-7.600 3.600-8.500 8.500-.9-4.900-3.100-7.300-8.500-8.500C8.900 10.800 11.100 8.400 12 3.500z"/>'
/**
 * These names become the ends of keys, hence the capitals: Blue gives sparkBlue and starBlue. A
 * further hue adds two pictures.
 */
const hues = { Blue: blue, Violet: '#7a4dff', Orange: '#e8720c' }
/**
 * Fits a sign of the 24-unit grid to the full 14 units.
 */
const tag = shapes => picture(14, 14, place(shapes, 14))

/**
 * The index runs from 0 to 9 and is raised by one for both key and number, giving rank1 to rank10.
 */
export const searches = {
  ...Object.fromEntries(Array.from({ length: 10 }, (_, at) => [`rank${at + 1}`, rank(at + 1)])),
  /** Stands where other rows have their rank. */
  promoted: picture(
    20,
    20,
    `<rect x=".75" y=".75" width="18.5" height="18.5" rx="4.500" fill="none" stroke="${quiet}" stroke-width="1.5"/>${lettering('推', { x: 10, y: 10, size: 11, colour: quiet, weight: 600 })}`,
  ),
  adLabel: picture(
    28,
    16,
    `<rect width="28" height="16" rx="3" fill="${quiet}" opacity=".16"/>${lettering('广告', { x: 14, y: 8, size: 10, colour: quiet, weight: 500 })}`,
  ),
  rising: picture(14, 14, place(stroke('<path d="M12 20V4.500M5.500 11 12 4.500l6.500 6.500"/>', red, 2.6), 14)),
  /** Before a word that finds people. */
  word: picture(
    32,
    32,
    `<circle cx="16" cy="16" r="16" fill="${quiet}" opacity=".16"/>${place(stroke('<circle cx="10.800" cy="10.800" r="6.300"/><path d="m15.600 15.600 4.400 4.400"/>', quiet, 2), 18, 7)}`,
  ),
  visitors: picture(20, 20, place(stroke(`${ring}<path d="M12 7v5.300l3.400 2"/>`, quiet, 1.8), 20)),
  ...Object.fromEntries(
    Object.entries(hues).flatMap(([name, colour]) => [
      [`spark${name}`, tag(solid(spark, colour, 0.8))],
      [`star${name}`, tag(solid(star, colour, 0.8))],
    ]),
  ),
  company: tag(stroke(building, blue, 2)),
}
