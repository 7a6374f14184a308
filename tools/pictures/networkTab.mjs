/*
 * Draws the small signs and grounds of the network tab as SVG text. Signs from the 24-unit grid go
 * through stroke or solid for their paint, then through place for their size, and picture takes
 * the result last.
 */
import { lettering } from './hand/lettering.mjs'
import { blue, ink, red } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { star } from './shapes/signs.mjs'

/**
 * The circles of `colleaguesGround` step inwards with the index: 0 gives a radius of 92 at 318,
 * 112, 1 gives 66 at 312, 116 and 2 gives 40 at 306, 120. In `weekly` the arrow is 14 units wide
 * from 5, which leaves 5 on either side of the 24.
 */
export const networkTab = {
  hint: picture(
    13,
    13,
    `<circle cx="6.5" cy="6.5" r="6.5" fill="${red}"/>${lettering('新', { x: 6.5, y: 6.5, size: 8.5, colour: '#fff' })}`,
  ),
  /** Lies on light ground and on dark. */
  colleaguesGround: picture(
    351,
    120,
    `<defs><linearGradient id="fade" x2="1" y2="1"><stop stop-color="${blue}" stop-opacity=".03"/><stop offset="1" stop-color="${blue}" stop-opacity=".14"/></linearGradient></defs><rect width="351" height="120" fill="url(#fade)"/>${[0, 1, 2].map(at => `<circle cx="${318 - at * 6}" cy="${112 + at * 4}" r="${92 - at * 26}" fill="${blue}" opacity=".035"/>`).join('')}`,
  ),
  weekly: picture(
    24,
    24,
    `<circle cx="12" cy="12" r="12" fill="${blue}"/>${place(stroke('<path d="M4 17.5 9.5 12l3.5 3.5L20 8M15.5 8H20v4.5"/>', '#fff', 2.4), 14, 5)}`,
  ),
  // Masks of one colour, which a tint recolours.
  radar: picture(
    20,
    20,
    place(
      stroke('<circle cx="12" cy="12" r="8.8"/><circle cx="12" cy="12" r="3.6"/><path d="M12 12 18 5.6"/>', ink, 2),
      20,
    ),
  ),
  elite: picture(20, 20, place(stroke(star, ink, 2), 20)),
  video: picture(11, 11, place(solid('<path d="M7 4.5v15L19.5 12z"/>', ink, 2.4), 11)),
}
