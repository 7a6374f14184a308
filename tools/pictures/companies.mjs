/*
 * Draws the signs of company pages and the wide ground that stands in for a picture. Shapes used
 * once are kept above as bare SVG, and colour, line width and size are given where the set is put
 * together.
 */
import { amber, blue, green, greys } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { building, comment, star } from './shapes/signs.mjs'

const album =
  '<rect x="3.2" y="4.4" width="17.6" height="15.2" rx="2.8"/><path d="m3.6 16.4 4.6-4.3 3.6 3.2 3.4-3 5.2 4.6M8.6 8.9v.01"/>'
const bag =
  '<rect x="3.4" y="7.4" width="17.2" height="12" rx="2.4"/><path d="M8.8 7.2V5.8c0-.9.7-1.6 1.6-1.6h3.2c.9 0 1.6.7 1.6 1.6v1.4M3.8 12.6h16.4"/>'
const needle = '<path d="m14.6 3.8 5.6 5.6-2.2.8-3 3 .2 3.4-1.4 1.2-6.6-6.6 1.2-1.4 3.4.2 3-3zM10 14l-5.8 5.8"/>'
const seal = '<path d="M7.6 14.6 6.4 21l5.6-2.6L17.6 21l-1.2-6.4"/><circle cx="12" cy="9" r="6"/>'

/**
 * A plain block for the skyline of ground. The blocks run past the bottom of the picture, as 70 +
 * 100 = 170 against a height of 160, so their lower rounded corners are cut off and they seem to
 * stand on its edge. The building fills the gap between the second, which ends at 92 + 44 = 136,
 * and the third, which starts at 228.
 */
const house = (x, y, width, height) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="3" fill="${greys[1]}" opacity=".55"/>`

/** What company pages show. */
export const companies = {
  ...squares(22, {
    album: stroke(album, amber, 1.8),
    jobs: stroke(bag, blue, 1.8),
    posts: stroke(comment, green, 1.8),
  }),
  certificate: picture(14, 14, place(stroke(seal, amber, 2.2), 14)),
  pin: picture(16, 16, place(stroke(needle, greys[3], 2), 16)),
  hot: picture(16, 16, place(solid(star, amber, 1), 16)),
  /** In the place of a company's own picture. */
  ground: picture(
    375,
    160,
    `<path d="M0 0h375v160H0z" fill="${greys[0]}"/>${house(24, 70, 60, 100)}${house(92, 40, 44, 130)}${house(228, 56, 52, 110)}${house(288, 84, 66, 90)}${place(stroke(building, greys[2], 1.4), 64, 155, 48)}`,
  ),
}
