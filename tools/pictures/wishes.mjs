/*
 * Draws a lantern and a set of landscape covers, 172 by 100. A cover is a plain sky with shapes
 * added from far to near: stars or a sun, then hills, then whatever floats in front. The strings
 * are simply added, so their order decides what is hidden.
 */
import { picture, place, squares } from './hand/picture.mjs'

/** A sky lantern with its flame. */
const lantern =
  '<path d="M7 3.600Q12 1.600 17 3.600Q20.600 11 17.800 18H6.200Q3.400 11 7 3.600z" fill="#ff7a45"/><path d="M9.800 2.800Q12 2.400 14.200 2.800Q15.600 11 14.400 18H9.600Q8.400 11 9.800 2.800z" fill="#ffa26b"/><path d="M6.200 18h11.600v1.800H6.200z" fill="#d9480f"/><path d="M12 13.200c1.800 2 2.200 3 2.200 4.200a2.200 2.200 0 0 1-4.400 0c0-1.200.6-2.200 2.200-4.200z" fill="#fff1b8"/><path d="M12 19.800v2.600" stroke="#d9480f" stroke-width="1.200" stroke-linecap="round"/>'

/**
 * In moon a second circle in the colour of the sky cuts the yellow one to a crescent, so that
 * colour has to stay equal to the first argument of cover.
 */
const circle = (x, y, r, colour) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${colour}"/>`
const stars = places => places.map(([x, y]) => circle(x, y, 0.8, '#fff')).join('')
/**
 * Each path ends in V100H0z, which closes it along the bottom edge. T mirrors the last control
 * point, so a crest is followed by a dip: after Q44 60 88 78 the next control point is 132, 96.
 */
const hill = (path, colour) => `<path d="${path}" fill="${colour}"/>`

/**
 * Pairs of x and y, all in the upper third, above the hills of both covers that use them.
 */
const night = [
  [20, 16],
  [46, 30],
  [70, 12],
  [96, 26],
  [118, 10],
  [152, 34],
]

/** The ground of a wish, which is written over it in white. */
const cover = (sky, shapes) => picture(172, 100, `<path d="M0 0h172v100H0z" fill="${sky}"/>${shapes}`)

/**
 * The same lantern, drawn on 24 units, is placed on a cover at 26, 15 and 11.
 */
export const wishes = squares(24, { lantern })

/** Circles of one company have the first three, that of the interns the others. */
export const wishCovers = {
  lanterns: cover(
    '#27306b',
    stars(night) +
      hill('M0 78Q44 60 88 78T172 74V100H0z', '#1b2251') +
      place(lantern, 26, 128, 18) +
      place(lantern, 15, 104, 44) +
      place(lantern, 11, 150, 52),
  ),
  dawn: cover(
    '#e2725b',
    circle(132, 62, 22, '#ffc078') +
      hill('M0 70Q40 50 84 70T172 62V100H0z', '#b5515a') +
      hill('M0 84Q50 70 100 86T172 80V100H0z', '#7d3a55'),
  ),
  sea: cover(
    '#2b7a8c',
    circle(136, 30, 12, '#ffe8a3') +
      hill('M0 66Q22 58 43 66T86 66T129 66T172 66V100H0z', '#1f6075') +
      hill('M0 82Q22 74 43 82T86 82T129 82T172 82V100H0z', '#174a5e'),
  ),
  moon: cover(
    '#4a3a8c',
    stars(night) +
      circle(138, 34, 16, '#ffe8a3') +
      circle(131, 29, 14, '#4a3a8c') +
      hill('M0 82Q60 62 172 84V100H0z', '#35296b'),
  ),
  field: cover(
    '#3a7d5c',
    circle(140, 26, 11, '#ffe08a') +
      hill('M0 62Q60 42 172 66V100H0z', '#2f684c') +
      hill('M0 82Q90 60 172 82V100H0z', '#24533c'),
  ),
  kite: cover(
    '#3566c4',
    '<path d="M132 16l15 17-15 24-15-24z" fill="#ffb454"/><path d="M132 16v41M117 33h30" stroke="#fff" stroke-width="1"/><path d="M132 57Q124 70 134 78T128 98" fill="none" stroke="#fff" stroke-width="1"/>' +
      hill('M0 86Q60 74 172 88V100H0z', '#274d99'),
  ),
}
