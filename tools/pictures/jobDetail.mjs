/*
 * Draws the small illustrations for a job's page: a profile with a crown, a sheet with a chart,
 * and a tick for something sent. The first two share one white sheet and differ in the shapes laid
 * on it.
 */
import { blue, brown, gold, green, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { crown, ring, tick } from './shapes/signs.mjs'

const line = (x, y, width, fill = greys[0]) =>
  `<rect x="${x}" y="${y}" width="${width}" height="5" rx="2.5" fill="${fill}"/>`
const sheet = (x, shapes) =>
  `<rect x="${x}" y="8" width="58" height="74" rx="7" fill="#fff" stroke="${greys[1]}" stroke-width="1.5"/>${shapes}`
/**
 * Columns grow upwards from a common base at y 74, eight above the sheet's lower edge: a height of
 * 44 starts at y 30.
 */
const column = (x, height, fill) =>
  `<rect x="${x}" y="${74 - height}" width="9" height="${height}" rx="3" fill="${fill}"/>`

/** What stands beside a job. */
export const jobDetail = {
  member: picture(
    96,
    90,
    `${sheet(14, `<circle cx="29" cy="24" r="8" fill="${greys[1]}"/>${line(42, 18, 22, greys[1])}${line(42, 27, 15)}${[42, 52, 62].map(y => line(22, y, 42)).join('')}`)}<circle cx="72" cy="64" r="18" fill="${gold}"/>${place(solid(crown, brown, 1), 22, 61, 53)}`,
  ),
  analysis: picture(
    96,
    90,
    sheet(
      20,
      `${line(28, 18, 28, greys[1])}${column(29, 18, greys[1])}${column(45, 30, greys[1])}${column(61, 44, blue)}`,
    ),
  ),
  sent: picture(24, 24, `${solid(ring, green, 1.2)}${place(stroke(tick, '#fff', 3), 12.6, 5.7)}`),
}
