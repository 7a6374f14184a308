/*
 * Draws the pictures around an invitation: two wide grounds, an icon and a spark. Faces are set
 * into cards or beside speech bubbles, and `ground` puts the result on a pink and blue gradient.
 * What is joined later lies on top, so in `lookout` the upright card covers the turned ones and
 * the heart covers that card.
 */
import { blue, gold } from '../hand/palette.mjs'
import { picture, place } from '../hand/picture.mjs'
import { solid, stroke } from '../hand/stroke.mjs'

const heart =
  '<path d="M12 20C5 15 2.500 11.500 2.500 8A4.700 4.700 0 0 1 12 6a4.700 4.700 0 0 1 9.500 2c0 3.500-2.500 7-9.500 12z"/>'
const spark = '<path d="M12 2l2.400 7.600L22 12l-7.600 2.400L12 22l-2.400-7.600L2 12l7.600-2.400z"/>'

/**
 * `x`, `y` is the upper left corner of the disc's square and `size` its diameter, scaled from a
 * drawing of 60 units. The shirt's lower edge has the disc's radius, so it follows the rim.
 */
const face = (x, y, size, ground, shirt, hair) =>
  `<g transform="translate(${x} ${y}) scale(${size / 60})"><circle cx="30" cy="30" r="30" fill="${ground}"/><path d="M10 52c2-16 38-16 40 0a30 30 0 0 1-40 0z" fill="${shirt}"/><circle cx="30" cy="26" r="12" fill="#fbd9bf"/><path d="M17 27c-2-18 28-18 26 0-4-7-10-9-14-9s-9 3-12 9z" fill="${hair}"/></g>`

/**
 * The person sits inside the group and moves and turns with the card, so a face takes the card's
 * own coordinates: 60 wide at 16, it is centred in 92. The turn is about the upper left corner.
 */
const card = (x, y, turn, person) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})"><rect width="92" height="128" rx="12" fill="#fff"/><rect x="8" y="8" width="76" height="80" rx="8" fill="#eef3ff"/>${person}<rect x="14" y="98" width="46" height="7" rx="3.500" fill="#d1d3de"/><rect x="14" y="111" width="30" height="6" rx="3" fill="#eeeff7"/></g>`

const ground = (height, shapes) =>
  picture(
    327,
    height,
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="#ffd9df"/><stop offset="1" stop-color="#d9e4ff"/></linearGradient></defs><rect width="327" height="${height}" rx="14" fill="url(#g)"/>${shapes}`,
  )

/**
 * The radius is half the height, which makes the ends round.
 */
const said = (x, y, width, colour) => `<rect x="${x}" y="${y}" width="${width}" height="34" rx="17" fill="${colour}"/>`

/** Drawn into `growth/invite`. */
export const invites = {
  lookout: ground(
    195,
    card(52, 44, -9, face(16, 18, 60, '#ffe3cf', '#5f95ff', '#2b2f45')) +
      card(186, 28, 9, face(16, 18, 60, '#dff3e8', '#f2675a', '#6b4a2f')) +
      card(118, 30, 0, face(16, 18, 60, '#e4dcff', '#33a48b', '#15161f')) +
      place(solid(heart, '#f2506e'), 30, 194, 132),
  ),
  share: ground(
    137,
    face(36, 26, 56, '#ffe3cf', '#5f95ff', '#2b2f45') +
      said(104, 34, 112, '#fff') +
      face(236, 62, 56, '#e4dcff', '#33a48b', '#15161f') +
      said(116, 80, 108, blue) +
      place(solid(heart, '#f2506e'), 18, 120, 42) +
      place(stroke('<path d="M4 12h.1M12 12h.1M20 12h.1"/>', '#fff', 4), 26, 157, 84),
  ),
  icon: picture(60, 60, `<rect width="60" height="60" rx="12" fill="#f2506e"/>${place(solid(heart, '#fff'), 36, 12)}`),
  spark: picture(20, 20, `<circle cx="10" cy="10" r="10" fill="#573300"/>${place(solid(spark, gold, 1), 14, 3)}`),
}
