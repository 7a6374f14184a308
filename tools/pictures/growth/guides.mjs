/*
 * Draws a faint blue head for an editor and a red ground with a gift box. The shapes are strings
 * in the units of their picture, joined from back to front: confetti, the box's shadow, the bow,
 * then the box.
 */
import { blue, gold } from '../hand/palette.mjs'
import { picture } from '../hand/picture.mjs'

/**
 * Each piece turns about its own corner by 37 degrees times its index. The third is gold, 10 wide
 * and turned by 74.
 */
const confetti = [
  [36, 52],
  [84, 118],
  [58, 196],
  [132, 34],
  [248, 46],
  [300, 96],
  [326, 40],
  [288, 186],
  [330, 216],
]
  .map(
    ([x, y], i) =>
      `<rect x="${x}" y="${y}" width="${6 + (i % 3) * 2}" height="5" rx="1.500" fill="${i % 2 ? '#fff' : gold}" opacity=".7" transform="rotate(${i * 37} ${x} ${y})"/>`,
  )
  .join('')

/**
 * Both loops meet at 180, 104, the middle of the lid's upper edge. The box is drawn later and
 * hides what hangs below that edge.
 */
const bow = `<path d="M180 104c-14-34-54-38-54-16 0 16 28 20 54 16zm0 0c14-34 54-38 54-16 0 16-28 20-54 16z" fill="none" stroke="${gold}" stroke-width="11" stroke-linejoin="round"/>`
const box = `<rect x="104" y="142" width="152" height="88" rx="8" fill="#fff4e0"/><rect x="94" y="104" width="172" height="42" rx="8" fill="#fffaf0"/><path d="M166 104h28v126h-28z" fill="${gold}"/><path d="M104 146h152v7H104z" fill="#573300" opacity=".1"/>`

/**
 * Each step starts 24 higher and is 24 taller, so all end at 210, below the picture's 188, and no
 * feet show. The colour comes from the group around them.
 */
const stairs = [0, 1, 2, 3, 4]
  .map(i => `<rect x="${210 + i * 30}" y="${150 - i * 24}" width="22" height="${60 + i * 24}" rx="6"/>`)
  .join('')

/** Drawn into `profile/guide`. */
export const guides = {
  // Lies on the ground of either theme, under text.
  editorHead: picture(375, 188, `<g fill="${blue}" opacity=".07"><circle cx="30" cy="20" r="92"/>${stairs}</g>`),
  newcomerGift: picture(
    361,
    273,
    `<defs><linearGradient id="g" x2=".7" y2="1"><stop stop-color="#ff7a5c"/><stop offset="1" stop-color="#e2384a"/></linearGradient><radialGradient id="l" cx=".5" cy=".55" r=".55"><stop stop-color="#fff" stop-opacity=".35"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient></defs><rect width="361" height="273" fill="url(#g)"/><rect width="361" height="273" fill="url(#l)"/>${confetti}<ellipse cx="180" cy="234" rx="104" ry="9" fill="#8c1424" opacity=".25"/>${bow}${box}`,
  ),
}
