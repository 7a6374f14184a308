/*
 * Gives each kind of notice a coloured disc with a white sign in its middle. Imported and local
 * signs alike are painted by stroke or solid first, and `round` then sets them on their ground.
 */
import { amber, blue, green, red } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { comment, heart } from './shapes/signs.mjs'

const violet = '#7a5cff'
const person =
  '<circle cx="10" cy="8" r="3.8"/><path d="M3.4 19.600c.5-3.8 3.2-6 6.6-6s6.1 2.2 6.6 6M19.2 6.400v5.600M16.4 9.200H22"/>'
const pinned = '<path d="M7.2 4h9.600c.8 0 1.4.6 1.4 1.400V20L12 15.8 5.8 20V5.400C5.8 4.6 6.4 4 7.2 4z"/>'
const hand = '<path d="M20.4 4 3.6 10.800l6.4 2.600M20.4 4l-4.2 15.6-6.2-6.200M20.4 4 10 13.400v5.400l2.8-2.8"/>'

/**
 * Half scale turns the 24-unit sign into 12, and the shift of 6 centres it: 6 + 12 + 6. Line
 * widths halve too, so 2.2 shows as 1.1.
 */
const round = (ground, sign) =>
  `<circle cx="12" cy="12" r="12" fill="${ground}"/><g transform="translate(6 6) scale(.5)">${sign}</g>`

/** The kinds of notices. */
export const notices = squares(44, {
  comment: round(blue, stroke(comment, '#fff', 2.2)),
  like: round(red, solid(heart, '#fff', 1.6)),
  follow: round(green, stroke(person, '#fff', 2.2)),
  followContent: round(amber, stroke(pinned, '#fff', 2.2)),
  invite: round(violet, stroke(hand, '#fff', 2)),
})
