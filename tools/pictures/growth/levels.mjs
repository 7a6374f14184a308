/*
 * Draws what the pages of levels show: a card and a page for each level, shadows, signs of rights
 * and parts of a scale. `byLevel` walks through `metals` and hands each row and its index to a
 * drawing function, which picks the colours it needs. The results are spread into one object along
 * with the rights, so a right must not bear the name of another picture here.
 */
import { lettering } from '../hand/lettering.mjs'
import { gold } from '../hand/palette.mjs'
import { picture, squares } from '../hand/picture.mjs'
import { stroke } from '../hand/stroke.mjs'

/** From V0 on: a card's two ends, and the page behind it. */
const metals = [
  ['#9aa3b5', '#6c7488', '#2a2e3b'],
  ['#b7c4d8', '#7186a6', '#29324a'],
  ['#e9c27a', '#b27f2f', '#3d3020'],
  ['#9fc6d8', '#4d7f9c', '#1f3542'],
  ['#8fb4ff', '#3f66d6', '#1c2a55'],
  ['#6f95ff', '#2a3fb8', '#191f52'],
  ['#b39cff', '#5b3fc4', '#2a1f55'],
  ['#ffb59c', '#c2473f', '#4a1d26'],
  ['#6b6470', '#221d2b', '#120f18'],
]

/**
 * `end` is where the gradient stops, by default the opposite corner. The id must match the
 * `url(#...)` in the same picture.
 */
const gradient = (id, from, to, end = 'x2="1" y2="1"') =>
  `<linearGradient id="${id}" ${end}><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`

/**
 * The number on the card is the row's index, so a row put in between renumbers those after it. The
 * pale wave ends in corners of radius 12, like the card, and does not spill over them.
 */
const card = ([light, dark], level) =>
  picture(
    343,
    132,
    `<defs>${gradient('c', light, dark)}</defs><rect width="343" height="132" rx="12" fill="url(#c)"/><g opacity=".16">${lettering(`V${level}`, { x: 278, y: 66, size: 96, colour: '#fff' })}</g><path d="M0 96Q170 40 343 118V120a12 12 0 0 1-12 12H12a12 12 0 0 1-12-12z" fill="#fff" opacity=".08"/>`,
  )

/** Small, for it is stretched over the page: a mere change of colour loses nothing. */
const page = ([, dark, night]) =>
  picture(
    25,
    54,
    `<defs>${gradient('p', dark, night, 'x2="0" y2=".62"')}</defs><rect width="25" height="54" fill="url(#p)"/>`,
  )

/**
 * The rectangle has the card's size, 343 by 132, and lies 5 units in from each edge, which leaves
 * the blur room to spread.
 */
const shadow = colour =>
  picture(
    353,
    142,
    `<defs><filter id="s" x="-10%" y="-20%" width="120%" height="140%"><feGaussianBlur stdDeviation="2.200"/></filter></defs><rect x="5" y="5" width="343" height="132" rx="14" fill="${colour}" opacity=".7" filter="url(#s)"/>`,
  )

/**
 * Each key becomes the name of a 32-unit picture.
 */
const rights = {
  friend: '<circle cx="10" cy="8.500" r="3.500"/><path d="M3.500 19c0-7 13-7 13 0M18 7v6M15 10h6"/>',
  gift: '<path d="M4.500 12h15v8h-15zM3.500 8h17v4h-17zM12 8v12M12 8C8 8 7 4.500 9.500 4.500S12 8 12 8s0-3.500 2.500-3.500S16 8 12 8z"/>',
  exposure:
    '<path d="M2.500 12C7 4.500 17 4.500 21.500 12 17 19.500 7 19.500 2.500 12z"/><circle cx="12" cy="12" r="3"/>',
  search: '<circle cx="10.500" cy="10.500" r="6"/><path d="M15 15l5.500 5.500M8 10.500h5M10.500 8v5"/>',
  raffle: '<circle cx="12" cy="12" r="8.500"/><path d="M12 3.500v17M3.500 12h17M6 6l12 12M18 6L6 18"/>',
  homepage: '<path d="M4 11l8-7 8 7v9H4zM9.500 20v-6h5v6"/>',
}

/**
 * Cuts from the end, so indexes still match their rows: `page` with 8 gives `page0` to `page7`,
 * while `card` takes all nine rows up to `card8`.
 */
const byLevel = (name, draw, levels = metals.length) =>
  Object.fromEntries(metals.slice(0, levels).map((metal, level) => [`${name}${level}`, draw(metal, level)]))

/** Drawn into `growth/level`. */
export const levels = {
  ...byLevel('card', card),
  // Nobody gets beyond V7.
  ...byLevel('page', page, 8),
  shadow1: shadow('#dbe6f7'),
  shadow2: shadow('#ffdf9c'),
  ...squares(32, Object.fromEntries(Object.entries(rights).map(([name, shapes]) => [name, stroke(shapes, gold)]))),
  panel: picture(
    375,
    300,
    '<defs><linearGradient id="r" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".2"/><stop offset="1" stop-color="#fff" stop-opacity=".04"/></linearGradient></defs><rect width="375" height="300" fill="url(#r)"/>',
  ),
  line: picture(
    60,
    1,
    '<defs><linearGradient id="l"><stop stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#fff" stop-opacity=".6"/></linearGradient></defs><rect width="60" height="1" fill="url(#l)"/>',
  ),
  // The rim of a wheel of 1550 units.
  tracker: picture(
    393,
    11,
    '<path d="M0 10.500Q196.500-10.500 393 10.500" fill="none" stroke="#fff" stroke-opacity=".35"/>',
  ),
  cursor: picture(12, 8, '<path d="M6 .5l5.500 7h-11z" fill="#fff"/>'),
}
