import { blue, off } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

/** A ballot falls into its box. */
const ballot =
  '<path d="M4.4 13.200h15.2v6.4H4.4zM7.600 13.200V4.400h8.800v8.800M9.800 8.600l1.600 1.600 2.900-3.200"/>'

const round = colour =>
  `<circle cx="12" cy="12" r="12" fill="${colour}"/><g transform="translate(4.8 4.8) scale(.6)">${stroke(ballot, '#fff')}</g>`

/** A vote on whether a post is deleted, and one that cannot be called for. */
export const gossip = squares(48, { referendum: round(blue), noReferendum: round(off) })
