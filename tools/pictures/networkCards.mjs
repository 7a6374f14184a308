/*
 * Draws the small pieces for cards of people in a network: an online label, hidden names, two
 * round contact buttons, a star and a pale ground. The hidden names contain no text at all, only
 * one blurred shape repeated, so nothing can be read out of the picture.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, blue, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { disc } from './shapes/frames.mjs'
import { comment, star } from './shapes/signs.mjs'

const bolt = '<path d="M13.6 4 6.6 13.2h4.6L10.4 20l7-9.2h-4.6z"/>'

/** Characters that cannot be read, one beside the other. */
const smudges = count =>
  Array.from(
    { length: count },
    (_, at) =>
      `<g transform="translate(${2 + at * 17} 8)" filter="url(#soft)"><path d="M1 4h13M7 1v14M2 14h11M3 9h9" stroke="${greys[3]}" stroke-width="3.4" stroke-linecap="round" fill="none"/></g>`,
  ).join('')

/**
 * Has to be in the same picture as the smudges, which find the filter by its id. The region
 * reaches 40% past each side so that the blur is not cut off at the edge of a character.
 */
const soft =
  '<defs><filter id="soft" x="-40%" y="-40%" width="180%" height="180%"><feGaussianBlur stdDeviation="2"/></filter></defs>'

/**
 * Characters are 17 apart from x 2, which is why two fit a width of 40 and three, the last at 36,
 * need 55. On the buttons, size and offset go together: 18 at 5 and 17 at 5.5 both centre on 14.
 */
export const networkCards = {
  online: picture(
    37,
    14,
    `<rect x="0.75" y="0.75" width="35.5" height="12.5" rx="6.25" fill="#37be87" stroke="#fff" stroke-width="1.5"/>${lettering('在线', { x: 18.5, y: 7, size: 8.5, colour: '#fff' })}`,
  ),
  hiddenNameShort: picture(40, 31, soft + smudges(2)),
  hiddenNameLong: picture(55, 31, soft + smudges(3)),
  directChat: picture(28, 28, place(disc(blue), 28) + place(stroke(comment, '#fff', 1.9), 17, 5.5)),
  fastContact: picture(28, 28, place(disc(amber), 28) + place(solid(bolt, '#fff', 1.2), 18, 5)),
  light: picture(12, 12, place(solid(star, amber, 1), 12)),
  /** Lies on light ground and on dark. */
  verifyGround: picture(
    343,
    40,
    `<defs><linearGradient id="fade"><stop stop-color="${blue}" stop-opacity=".16"/><stop offset="1" stop-color="${blue}" stop-opacity=".05"/></linearGradient></defs><rect width="343" height="40" fill="url(#fade)"/>${[0, 1, 2].map(at => `<circle cx="${236 + at * 9}" cy="${44 - at * 5}" r="${26 - at * 7}" fill="${blue}" opacity=".04"/>`).join('')}`,
  ),
}
