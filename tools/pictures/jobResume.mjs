/*
 * Draws two pictures about a resume: a sheet with a folded corner and a paper clip, and a round
 * tick for a complete profile. Both are built from shapes on a grid of 24 units that place brings
 * to size.
 */
import { blue, green, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { ring, tick } from './shapes/signs.mjs'

const line = (y, width) => `<rect x="34" y="${y}" width="${width}" height="5" rx="2.5" fill="${greys[1]}"/>`
const clip = '<path d="M16.5 7.5 9.4 14.6a2 2 0 0 0 2.8 2.8l7-7a3.8 3.8 0 0 0-5.4-5.4l-7.2 7.2a5.6 5.6 0 0 0 8 8l6-6"/>'
/**
 * A tick of 11.4 set at 6.3 has its middle at 12, the middle of the ring's grid.
 */
const done = `${solid(ring, green, 1.2)}${place(stroke(tick, '#fff', 2.6), 11.4, 6.3)}`

/** A resume as a file, and a profile that lacks nothing. */
export const jobResume = {
  file: picture(
    96,
    96,
    `<path d="M24 16a8 8 0 0 1 8-8h26l18 18v54a8 8 0 0 1-8 8H32a8 8 0 0 1-8-8z" fill="#fff" stroke="${greys[1]}" stroke-width="1.5"/><path d="M58 8v12a6 6 0 0 0 6 6h12z" fill="${greys[0]}" stroke="${greys[1]}" stroke-width="1.5" stroke-linejoin="round"/>${line(38, 32)}${line(49, 32)}${line(60, 20)}<circle cx="72" cy="74" r="16" fill="${blue}"/>${place(stroke(clip, '#fff', 2), 20, 61.5, 63.5)}`,
  ),
  complete: picture(64, 64, place(done, 64)),
}
