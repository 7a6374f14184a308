/*
 * Makes the pictures behind and beside the network's tags. For the hidden people, a row of faces
 * is joined first and the gold lock is painted over it, while the other two entries are gradients
 * with shapes or letters on top.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, brown, gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { lock } from './shapes/signs.mjs'
import { at, deep, person, soft } from './states/props.mjs'

/**
 * Painted without a rim and very faint; where two overlap, their tints add up.
 */
const ring = (x, y, radius) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${blue}" opacity=".035"/>`

/**
 * The circle has no centre of its own, so it lies on 0, 0 until `at` moves it together with the
 * person.
 */
const face = (x, colour) =>
  at(x, 22, `<circle r="16" fill="#fff" stroke="${soft}"/><g transform="scale(.48)">${person(colour)}</g>`)

/** People who cannot be seen yet. */
const hidden = (...colours) =>
  picture(
    94,
    44,
    `${colours.map((colour, at) => face(18 + at * 29, colour)).join('')}<circle cx="47" cy="34" r="9" fill="${gold}"/>${place(stroke(lock, brown, 2.4), 10, 42, 29)}`,
  )

/**
 * `hidden` sets its faces at 18, 47 and 76. With a radius of 16 each covers 3 units of the one
 * before. The `at` in its callback is the index and hides the imported helper there, while `face`
 * still uses the import.
 */
export const networkTags = {
  hidden1: hidden(soft, deep, blue),
  hidden2: hidden(deep, blue, soft),
  hidden3: hidden(blue, soft, deep),
  ai: picture(
    32,
    32,
    `<defs><linearGradient id="deep" x2="1" y2="1"><stop stop-color="${blue}"/><stop offset="1" stop-color="#6b5bff"/></linearGradient></defs><rect width="32" height="32" rx="16" fill="url(#deep)"/><path d="M25 5.500c.4 2.400 1.600 3.600 4 4-2.400.4-3.600 1.600-4 4-.4-2.400-1.600-3.600-4-4 2.400-.4 3.600-1.600 4-4z" fill="#fff" opacity=".85"/>${lettering('AI', { x: 14.5, y: 17, size: 13, colour: '#fff', weight: 700 })}`,
  ),
  /** Lies on light ground and on dark. */
  guideGround: picture(
    393,
    620,
    `<defs><linearGradient id="fade" x2="0" y2="1"><stop stop-color="${blue}" stop-opacity=".12"/><stop offset=".7" stop-color="${blue}" stop-opacity=".02"/><stop offset="1" stop-color="${blue}" stop-opacity="0"/></linearGradient></defs><rect width="393" height="620" fill="url(#fade)"/>${ring(352, 40, 110)}${ring(352, 40, 70)}${ring(20, 300, 90)}${ring(330, 470, 60)}`,
  ),
}
