/*
 * Draws two grounds with pale gift boxes and the title of a list. Each ground is a gradient from
 * `shade`, a rectangle that it fills, and then the shapes on top. A box may reach past the edge,
 * where the picture cuts it off, as the smaller one at y -14 does.
 */
import { lettering } from '../hand/lettering.mjs'
import { gold } from '../hand/palette.mjs'
import { picture } from '../hand/picture.mjs'

/** A box with its ribbon, on a 24-unit grid. */
const box = (x, y, size, opacity) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})" fill="#fff" opacity="${opacity}"><path d="M2 7h9v5H2zM13 7h9v5h-9zM3.500 13.500H11V22H5a1.500 1.500 0 0 1-1.500-1.500zM13 13.500h7.500v7A1.500 1.500 0 0 1 19 22h-6z"/><path d="M12 6C9 6 5.500 5.500 5.500 3.400 5.500.6 10 .4 12 6zm0 0c3 0 6.500-.5 6.500-2.600C18.500.6 14 .4 12 6z" fill="none" stroke="#fff" stroke-width="1.600"/></g>`

/**
 * The id is fixed, and the rectangle refers to it as `url(#g)`; use it once in a picture.
 */
const shade = (from, to) =>
  `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`

const dots = [
  [24, 60],
  [96, 28],
  [170, 88],
  [222, 40],
  [300, 70],
  [352, 130],
  [40, 190],
  [330, 220],
]
/**
 * Radii run through 2, 3, 4 and colours alternate: the second dot, at 96, 28, has radius 3 and is
 * gold.
 */
const confetti = dots
  .map(([x, y], i) => `<circle cx="${x}" cy="${y}" r="${2 + (i % 3)}" fill="${i % 2 ? gold : '#fff'}" opacity=".5"/>`)
  .join('')

/** Drawn into `growth/gift`. */
export const gifts = {
  mall: picture(
    343,
    132,
    `${shade('#b3264f', '#c8453f')}<rect width="343" height="132" fill="url(#g)"/>${box(232, 34, 92, 0.14)}${box(186, -14, 44, 0.1)}`,
  ),
  ranking: picture(
    375,
    260,
    `${shade('#5b2a9d', '#b3264f')}<rect width="375" height="260" fill="url(#g)"/>${confetti}${box(262, 96, 96, 0.12)}`,
  ),
  listTitle: picture(
    160,
    32,
    `<rect x="6" y="15" width="26" height="2" rx="1" fill="${gold}"/><rect x="128" y="15" width="26" height="2" rx="1" fill="${gold}"/>${lettering('收礼榜', { x: 80, y: 16, size: 22, colour: '#fff' })}`,
  ),
}
