import { amber, blue, greys } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'

const crown = '<path d="M3 8l4.600 4L12 5l4.400 7L21 8l-1.600 11H4.600z"/>'
const envelope = '<path d="M3 6h18v13H3zM3.600 6.600 12 13l8.400-6.400"/>'
const page = '<path d="M5 3h14v18H5zM8.400 8h7.200M8.400 12h7.200M8.400 16h3.600"/>'
const clock = '<path d="M12 3.400a8.600 8.600 0 1 0 0 17.200 8.600 8.600 0 0 0 0-17.200zM12 7.600V12l3 2"/>'
const flame =
  '<path d="M12 2.800c.6 3.600 5.800 5.600 5.800 11a5.800 5.800 0 0 1-11.600 0c0-2.400 1.400-3.800 2.200-5.200.6 1.200 1.200 1.800 2 2 .6-2.400.2-5 1.600-7.800z"/>'

/** On the cards and pages of circles. */
export const circles = {
  /** Beside the title of those whom many listen to, and faintly behind them. */
  crown: picture(38, 28, place(solid(crown, amber, 1), 28, 4, 0)),
  crownGround: picture(91, 96, `<g opacity=".12">${place(solid(crown, amber, 1), 92, 4, 0)}</g>`),
  /** News from other circles. */
  letter: picture(120, 96, `<g opacity=".2">${place(stroke(envelope, blue, 1.2), 104, 8, -4)}</g>`),
  flame: picture(20, 20, place(solid(flame, amber, 0.8), 20, 0, 0)),
  /** Somebody looks at what the member has sent. */
  review: picture(
    90,
    93,
    `<rect x="8" y="6" width="62" height="80" rx="8" fill="${blue}" fill-opacity=".1"/>${place(stroke(page, blue, 1.3), 72, 3, 10)}<circle cx="67" cy="70" r="20" fill="${greys[2]}"/>${place(stroke(clock, '#fff', 2), 30, 52, 55)}`,
  ),
}
