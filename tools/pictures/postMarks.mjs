/*
 * Paints the quotation marks and the heat label that go with posts. The gradient of the label
 * names no direction, so it runs from left to right, amber to red, with the flame and the arrow
 * painted over it.
 */
import { amber, greys, red } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { flame } from './shapes/signs.mjs'

/**
 * The second mark repeats the first, 10.8 units to the right.
 */
const quote =
  '<path d="M9.6 4.6C5.8 6 3.6 9 3.6 13.2v5h7v-7H7.2c.1-2.1 1.2-3.7 3.2-4.6zM20.4 4.6C16.6 6 14.4 9 14.4 13.2v5h7v-7H18c.1-2.1 1.2-3.7 3.2-4.6z"/>'
const up = '<path d="M12 19V6M6.4 11.4 12 5.8l5.6 5.6"/>'

/** Small signs under posts. */
export const postMarks = {
  quotes: picture(30, 22, place(solid(quote, greys[2], 0.4), 24, 3, -1)),
  heat: picture(
    22,
    12,
    `<defs><linearGradient id="heat"><stop stop-color="${amber}"/><stop offset="1" stop-color="${red}"/></linearGradient></defs>
    <path d="M6 0h10a6 6 0 0 1 0 12H2a2 2 0 0 1-2-2V6a6 6 0 0 1 6-6z" fill="url(#heat)"/>
    ${place(solid(flame, '#fff', 0.6), 9, 2.6, 1.5)}${place(stroke(up, '#fff', 3), 8, 11.2, 2)}`,
  ),
}
