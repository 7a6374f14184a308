/*
 * Draws the controls that lie over videos and the marks used in publishing. Every mark is a ground
 * with a sign painted after it, so the ground has to come first in each sum or template.
 */
import { amber, blue, green, red } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { disc } from './shapes/frames.mjs'
import { refresh } from './shapes/signs.mjs'

/**
 * Its centre of mass is at (7.6 + 7.6 + 19.4) / 3 = 11.5, a little left of 12, and play sets it at
 * 6.4 where again has 6.
 */
const triangle = '<path d="M7.6 4.8v14.4L19.4 12z"/>'
const bars = '<path d="M7.2 5.2h1.6v13.6H7.2zM15.2 5.2h1.6v13.6h-1.6z"/>'

/** White on a picture of any colour. */
const onPicture = shapes =>
  `<circle cx="12" cy="12" r="11.4" fill="#000" opacity=".42"/><circle cx="12" cy="12" r="11" fill="none" stroke="#fff" stroke-width=".9" opacity=".9"/>${shapes}`

/**
 * The black copy is wider by its stroke, 3 against 1.6, and 0.7 lower, so it shows around the
 * white one as a faint shadow.
 */
const sign = shapes =>
  picture(
    47.3,
    51.7,
    `<g opacity=".24">${place(solid(shapes, '#000', 3), 47, 0.2, 2.9)}</g>${place(solid(shapes, '#fff', 1.6), 47, 0.2, 2.2)}`,
  )

export const videos = {
  ...squares(44, {
    play: onPicture(place(solid(triangle, '#fff', 1.6), 12, 6.4, 6)),
    again: onPicture(place(stroke(refresh, '#fff', 2.2), 12, 6)),
  }),
  playSign: sign(triangle),
  pauseSign: sign(bars),
}

export const publishing = {
  ...squares(15, { failed: disc(red) + stroke('<path d="M12 6.4v7.2M12 17.6v.01"/>', '#fff', 2.8) }),
  ...squares(20, {
    mood: disc(amber) + stroke('<path d="M8.4 9.4v.6M15.6 9.4v.6M7.6 14c2.2 3.4 6.6 3.4 8.800 0"/>', '#fff', 2.2),
    feed: disc(blue) + stroke('<path d="m7.4 16.6.7-3.1 6.9-6.9 2.4 2.4-6.9 6.9z"/>', '#fff', 2),
    question:
      disc(green) + stroke('<path d="M9 9.4a3 3 0 1 1 4.5 2.6c-1 .6-1.5 1.2-1.5 2.2M12 17.4v.01"/>', '#fff', 2.2),
  }),
}
