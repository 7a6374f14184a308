/*
 * Draws each scope twice, as a bare sign and as a white sign on a rimmed disc. Passing undefined
 * leaves the colour of the bare ones to stroke itself.
 */
import { blue, green } from './hand/palette.mjs'
import { place, squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'
import { rimmed } from './shapes/frames.mjs'

const globe =
  '<circle cx="12" cy="12" r="8.8"/><path d="M3.4 12h17.200M12 3.200c5 5.4 5 12.2 0 17.600M12 3.200c-5 5.4-5 12.2 0 17.6"/>'
const friends =
  '<circle cx="9" cy="8.4" r="3.6"/><path d="M2.6 19.400c0-4 2.6-6.4 6.4-6.400s6.4 2.4 6.4 6.400zM15.4 5.200a3.4 3.4 0 0 1 0 6.400M17.4 13.400c2.4.8 4 2.9 4 6"/>'

/**
 * Centres the sign on its badge: 4.5 + 15 + 4.5 is 24.
 */
const within = shapes => place(shapes, 15, 4.5)

/** Who can see a post: its friends, or all. The small ones are masks. */
export const scopes = {
  ...squares(12, { inner: stroke(friends, undefined, 2), all: stroke(globe, undefined, 2) }),
  ...squares(24, {
    innerBadge: rimmed(blue) + within(stroke(friends, '#fff', 2.4)),
    allBadge: rimmed(green) + within(stroke(globe, '#fff', 2.2)),
  }),
}
