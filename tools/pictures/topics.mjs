import { amber, blue, off } from './hand/palette.mjs'
import { squares } from './hand/picture.mjs'
import { stroke } from './hand/stroke.mjs'

const sign = '<path d="M10.400 4 8 20M16.400 4 14 20M4.800 9.200h15.200M4 14.800h15.200"/>'
const round = (ground, shapes) =>
  `<circle cx="12" cy="12" r="12" fill="${ground}"/><g transform="translate(4.8 4.8) scale(.6)">${shapes}</g>`

export const topics = {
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
}
