/*
 * Composes the pictures around a member's network as SVG text: each entry joins shape strings and
 * hands them to picture with a width and a height. Shapes later in a string are painted over
 * earlier ones, so grounds come first and figures after them.
 */
import { blue } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { at, bird, branch, deep, person, plusAt, ringAt, soft } from './states/props.mjs'

/**
 * Rings that share a centre add up where they overlap: inside the 76 ring of `ground`, two layers
 * of .04 give about .08.
 */
const ring = (x, y, radius) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${blue}" opacity=".04"/>`

/**
 * The pair after the move is an implied absolute line, so way(85, 198) runs from 168, 119 to 85,
 * 198. That start is also the centre of the three circles in `companies`; move both together.
 */
const way = (x, y) =>
  `<path d="M168 119 ${x} ${y}" stroke="${deep}" stroke-width="1.500" stroke-dasharray="4 5" opacity=".7"/>`

export const networkGuides = {
  /** Lies on light ground and on dark. */
  ground: picture(
    375,
    367,
    `<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="${blue}" stop-opacity=".2"/><stop offset="1" stop-color="${blue}" stop-opacity="0"/></linearGradient></defs><rect width="375" height="367" fill="url(#fade)"/>${ring(330, 40, 120)}${ring(330, 40, 76)}${ring(20, 190, 80)}`,
  ),
  /** The ways from the member in the middle to four companies. */
  companies: picture(
    335,
    241,
    `${[112, 78, 46].map(radius => `<circle cx="168" cy="119" r="${radius}" fill="${blue}" opacity=".05"/>`).join('')}${way(85, 198)}${way(275, 150)}${way(79, 48)}${way(226, 26)}`,
  ),
  clap: picture(
    20,
    20,
    place(
      stroke(
        '<path d="m6.500 13.500-2-2a1.500 1.500 0 0 1 2.100-2.100l4.400 4.400M8.600 11.400 6 8.800a1.500 1.500 0 0 1 2.100-2.100l4.900 4.900M11 9.600 9.400 8a1.500 1.500 0 0 1 2.100-2.100l5 5V8.600a1.500 1.500 0 0 1 3 0v5.900c0 4-2.700 6.500-6.200 6.500-2.100 0-3.500-.8-4.800-2.100l-4-4M15.500 2v2.400M20.600 3.800l-1.500 1.700M11.200 2.600l.8 1.900"/>',
        '#fff',
        1.8,
      ),
      20,
    ),
  ),
  spark: picture(20, 20, `${plusAt(7, 8, deep)}${ringAt(14, 14)}`),
  guide: picture(
    70,
    90,
    `${branch(4, 66, 72)}<g transform="translate(36 70) scale(.95)">${bird()}</g>${at(56, 14, `<g transform="scale(.3)">${person(soft)}</g>`)}`,
  ),
}
