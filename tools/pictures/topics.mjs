import { amber, blue, off } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'

const sign = '<path d="M10.400 4 8 20M16.400 4 14 20M4.800 9.200h15.200M4 14.800h15.200"/>'
const round = (ground, shapes) =>
  `<circle cx="12" cy="12" r="12" fill="${ground}"/><g transform="translate(4.8 4.8) scale(.6)">${shapes}</g>`

const spark =
  '<path d="M12 3c.9 5.400 3.600 8.100 9 9-5.400.9-8.100 3.600-9 9-.9-5.400-3.600-8.100-9-9 5.400-.9 8.100-3.600 9-9z"/>'
const horn = '<path d="M4 10v4h3l8 4V6L7 10zM18 9.600a4 4 0 0 1 0 4.800"/>'

/** Behind the name of a topic, as wide as the page. */
const head = (ground, shapes) =>
  picture(
    375,
    260,
    `<defs><linearGradient id="sky" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${ground[0]}"/><stop offset="1" stop-color="${ground[1]}"/></linearGradient></defs><rect width="375" height="260" fill="url(#sky)"/>${shapes}`,
  )

export const topics = {
  product: head(
    ['#2431a8', '#6b3fd4'],
    `<g opacity=".3">${place(solid(spark, '#fff', 0.8), 120, 244, 64)}${place(solid(spark, '#fff', 0.8), 44, 206, 56)}${place(solid(spark, '#fff', 0.8), 26, 338, 190)}</g>`,
  ),
  /** On a post that somebody has paid for. */
  promoted: picture(
    28,
    16,
    `<rect width="28" height="16" rx="4" fill="${off}" fill-opacity=".3"/>${place(stroke(horn, off, 2.2), 13, 7.5, 1.5)}`,
  ),
  ...squares(18, {
    logo: round(blue, stroke(sign, '#fff', 3)),
    /** Whoever writes there may win something. */
    money: round(
      amber,
      stroke('<path d="M6.400 4.400 12 12l5.600-7.600M12 12v8M7 12.600h10M7 16.400h10"/>', '#fff', 2.8),
    ),
  }),
  ...squares(28, {
    /** There are more than are shown. */
    more: `<rect width="24" height="24" rx="5.200" fill="${off}" fill-opacity=".4"/>${stroke('<path d="M7 12h.010M12 12h.010M17 12h.010"/>', off, 2.6)}`,
  }),
  /** Lies faintly in the corner of a card. */
  ...squares(53, { ground: `<g opacity=".14">${stroke(sign, blue, 2.6)}</g>` }),
  /** The same behind the name of a topic in the dark. */
  ...squares(130, { night: `<g opacity=".16">${stroke(sign, '#7fa4ff', 2.4)}</g>` }),
}
