/*
 * Draws the small signs of cards as SVG strings. Shapes on the 24-unit grid get their colour from
 * `stroke` or `solid`, and `place` then scales and shifts them into a picture of their own size.
 */
import { amber, blue, greys, red } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { flame, link } from './shapes/signs.mjs'

/**
 * Bare of colour and width, so both job signs can share it: 2.2 at 12 units gives lines of 1.1,
 * 1.8 at 20 units gives 1.5.
 */
const bag =
  '<rect x="3.4" y="7.6" width="17.2" height="12.2" rx="2.4"/><path d="M8.6 7.4V6c0-1 .8-1.8 1.8-1.8h3.2c1 0 1.8.8 1.8 1.8v1.4M3.6 12.8h16.8"/>'
const triangle = '<path d="M12 4.4 21 19.6H3z"/>'

/** Small signs in and beside the texts of cards. */
export const feedMarks = {
  ...squares(16, {
    theme: `<rect x="2" y="2" width="20" height="20" rx="6" fill="${blue}" opacity=".14"/>${stroke('<path d="M10 6.8 8.6 17.200M15.4 6.8 14 17.200M6.8 10h10.800M6.4 14h10.8"/>', blue, 2)}`,
  }),
  quote: picture(36, 36, place(stroke(link, greys[2], 1.8), 20, 8)),
  job: picture(12, 12.5, place(stroke(bag, blue, 2.2), 12, 0, 0.2)),
  // Stands on a light ground and on a dark one.
  jobTile: picture(36, 36, place(stroke(bag, '#3D7BFF', 1.8), 20, 8)),
  hot: picture(12, 12.5, place(solid(flame, amber), 12, 0, 0.25)),
  risk: picture(
    11,
    10,
    place(solid(triangle, red, 2.4) + stroke('<path d="M12 9.6v4.2M12 17v.01"/>', '#fff', 2.2), 12, -0.5, -1.4),
  ),
}
