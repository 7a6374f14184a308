/*
 * Draws the round signs and buttons of registration. A sign on the 24-unit grid is stroked, set on
 * a disc and scaled by `squares`. The two masks drop the last two digits of `off`, its opacity,
 * with `slice(0, 7)`, so that they are fully opaque.
 */
import { blue, off } from '../hand/palette.mjs'
import { place, squares } from '../hand/picture.mjs'
import { stroke } from '../hand/stroke.mjs'
import { camera, plus } from '../shapes/signs.mjs'

const bag =
  '<rect x="3" y="8" width="18" height="12" rx="2.4"/><path d="M8.6 8V6c0-1 .8-1.8 1.8-1.8h3.2c1 0 1.8.8 1.8 1.8v2M3.2 12.8c5.6 2.6 12 2.6 17.6 0"/>'
const door =
  '<path d="M13 4.2H6.6C5.7 4.2 5 4.9 5 5.8v12.4c0 .9.7 1.6 1.6 1.6H13M10.4 12h9.4M16.2 8.2 20 12l-3.8 3.8"/>'
const hat = '<path d="m12 4.6 9.4 4.6L12 13.8 2.6 9.2zM6.8 11.4v4.8c3.2 2.4 7.2 2.4 10.4 0v-4.8M21.4 9.2v5.4"/>'

/**
 * A sign 13 wide at 5.5 is centred, as 5.5 + 13 + 5.5 = 24.
 */
const disc = (shapes, ground, colour) =>
  `<circle cx="12" cy="12" r="12" fill="${ground}"/>${place(stroke(shapes, colour, 1.8), 13, 5.5)}`
const quiet = shapes => disc(shapes, '#9a9dab2e', '#9a9dab')
const chosen = shapes => disc(shapes, blue, '#fff')
/**
 * The blue disc is 1.4 smaller in radius than the white one below it, which leaves a white rim.
 */
const badge = shapes =>
  `<circle cx="12" cy="12" r="12" fill="#fff"/><circle cx="12" cy="12" r="10.6" fill="${blue}"/>${place(stroke(shapes, '#fff', 2.2), 13, 5.5)}`

/** Drawn into `profile/register`. */
export const registration = {
  ...squares(72, {
    working: quiet(bag),
    workingNow: chosen(bag),
    resigned: quiet(door),
    resignedNow: chosen(door),
    student: quiet(hat),
    studentNow: chosen(hat),
  }),
  ...squares(28, { uploadAvatar: badge(camera), addAvatar: badge(plus) }),
  // Masks of one colour, which a tint recolours.
  ...squares(20, {
    male: stroke('<circle cx="10" cy="14" r="6"/><path d="M14.4 9.6 20 4M15 4h5v5"/>', off.slice(0, 7), 2.4),
    female: stroke('<circle cx="12" cy="9" r="6"/><path d="M12 15v6.4M9 18.4h6"/>', off.slice(0, 7), 2.4),
  }),
}
