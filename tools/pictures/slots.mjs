/*
 * Builds SVG pictures ahead of use: arrows that differ only in colour, and white signs on a filled
 * ground. What squares returns is spread, so the arrows become entries beside those made with
 * picture.
 */
import { amber, blue, greys } from './hand/palette.mjs'
import { picture, place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { flame, star } from './shapes/signs.mjs'

/**
 * Its tip is at 16, 12 and its arms reach 7.6 back, up and down alike.
 */
const onward = '<path d="m8.4 4.4 7.6 7.6-7.6 7.6"/>'

/** What stands on the offers beside a post. */
export const slots = {
  ...squares(12, {
    arrow: stroke(onward, greys[2], 2.4),
    blueArrow: stroke(onward, blue, 2.4),
  }),
  badge: picture(
    14,
    14,
    `<circle cx="7" cy="7" r="6.5" fill="${amber}"/>${place(solid(star, '#fff', 0.6), 9, 2.5, 2.3)}`,
  ),
  hot: picture(
    36,
    36,
    `<defs><linearGradient id="hot" x2="0" y2="1"><stop stop-color="#ff8a3c"/><stop offset="1" stop-color="#ff4d3d"/></linearGradient></defs><rect width="36" height="36" rx="6" fill="url(#hot)"/>${place(solid(flame, '#fff', 0.8), 24, 6, 5.6)}`,
  ),
}
