/*
 * Draws ribbons, a cup, a bell and the pieces that stand between two people, as SVG strings made
 * when the module loads. Shapes on the 24-unit grid go through `place`; the others are written
 * straight in the units of their picture. Later shapes cover earlier ones, so the order within a
 * string matters.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, gold } from './hand/palette.mjs'
import { picture, place } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { heart, star } from './shapes/signs.mjs'

/** A ribbon that hangs from the upper edge of a card. */
const ribbon = (number, colour, edge) =>
  picture(
    27,
    38,
    `<path d="M0 0h27v35.4c0 1.5-1.6 2.4-2.9 1.7L13.5 31 2.9 37.1C1.6 37.8 0 36.9 0 35.4z" fill="${colour}"/><path d="M0 0h27v3H0z" fill="${edge}"/>${lettering('TOP', { x: 13.5, y: 9.4, size: 7.6, colour: '#fff' })}${lettering(number, { x: 13.5, y: 20.6, size: 15, colour: '#fff' })}`,
  )

/**
 * Kept apart from the foot and handles because it is filled, while `stroke` leaves those open.
 */
const bowl = '<path d="M7.6 4.8h8.8v5.6a4.4 4.4 0 0 1-8.8 0z"/>'
const footAndHandles =
  '<path d="M12 15v3.4M8.8 19.4h6.4M7.4 6.4H4.8c0 2.9 1 4.5 3 4.9M16.6 6.4h2.6c0 2.9-1 4.5-3 4.9"/>'

/**
 * Drawn around the origin, so it turns about its own middle before it is moved to `x`, `y`.
 */
const leaf = (x, y, turn) =>
  `<path transform="translate(${x} ${y}) rotate(${turn})" d="M0-3.2C1.7-1.5 1.7 1.5 0 3.2-1.7 1.5-1.7-1.5 0-3.2z" fill="${gold}"/>`
/**
 * The left half of the wreath. The cup mirrors it with x becoming 40 - x, so the leaf at 4.2
 * appears again at 35.8.
 */
const branch = leaf(6.6, 6.4, 24) + leaf(4.2, 12, 4) + leaf(5, 18, -22) + leaf(8.6, 23, -46)

const bell = '<path d="M12 3.8c3.6 0 6 2.7 6 6.2 0 4.4 1.8 5.8 1.8 7.4H4.2c0-1.6 1.8-3 1.8-7.4 0-3.5 2.4-6.2 6-6.2z"/>'

const rose = '#f2705c'
const bronze = '#d08a2e'
/**
 * Dots grow from left to right: the first has radius 1.4 and opacity 0.4, the last 2.3 and 0.88.
 * The gap between 61 and 100 leaves room for the gift.
 */
const steps = [25, 37, 49, 61, 100, 112, 124].map(
  (x, i) => `<circle cx="${x}" cy="14.5" r="${1.4 + i * 0.15}" fill="${bronze}" opacity="${0.4 + i * 0.08}"/>`,
)
/**
 * Spans 70 to 91, so its middle, 80.5, is that of the 161 units of `across`.
 */
const gift = `<rect x="70" y="8.5" width="21" height="5" rx="1.6" fill="${rose}"/><path d="M72 14.5h17v9a2 2 0 0 1-2 2H74a2 2 0 0 1-2-2z" fill="#f58a78"/><path d="M79 8.5h3v17h-3z" fill="#ffe3b8"/>${stroke('<path d="M80.5 8C78 8 75.2 6.8 75.8 4.8s4-.8 4.7 3.2c.7-4 4.1-5.2 4.7-3.2S83 8 80.5 8z"/>', rose, 1.6)}`

/** What small pieces show that several areas take. */
export const fragments = {
  /** Before the words of a list that somebody stands in. */
  listed: picture(
    95,
    40,
    `<path d="M8 0h79l8 20-8 20H8a8 8 0 0 1-8-8V8a8 8 0 0 1 8-8z" fill="#ffe2c6"/>${lettering('上榜', { x: 44, y: 20, size: 22, colour: '#8c411c', weight: 700 })}`,
  ),
  top1: ribbon('1', '#fb5c47', '#d93f2b'),
  top2: ribbon('2', '#ff8f1f', '#e0740a'),
  top3: ribbon('3', '#f0ab00', '#cf9000'),
  cup: picture(
    40,
    30,
    `${branch}<g transform="matrix(-1 0 0 1 40 0)">${branch}</g>${place(solid(bowl, amber) + stroke(footAndHandles, amber, 1.8), 24, 8, 2.6)}`,
  ),
  onward: picture(5, 8, stroke('<path d="M1 1 4 4 1 7"/>', '#ff9231', 1.4)),
  bell: picture(14, 14, place(solid(bell, amber) + stroke('<path d="M10.2 20.6h3.6"/>', amber, 2.4), 14)),
  // Between two people: what connects them, and the way from one to the other.
  friends: picture(
    178,
    30,
    place(solid(heart, rose), 22, 78, 4) +
      [56, 111].map(x => place(solid(star, '#e3b065', 1), 11, x, 12)).join('') +
      [42, 128].map(x => place(solid(star, '#efcf9c', 1), 8, x, 6)).join(''),
  ),
  across: picture(161, 29, `${steps.join('')}${gift}${stroke('<path d="m132 8 6.5 6.5-6.5 6.5"/>', bronze, 2.6)}`),
}
