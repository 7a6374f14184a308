/*
 * Draws the small signs of comments at their several sizes and gathers them into one flat set,
 * which draw.mjs writes as PNG files to the comment folder.
 */
import { lettering } from './hand/lettering.mjs'
import { amber, blue, ink, red } from './hand/palette.mjs'
import { picture, squares } from './hand/picture.mjs'
import { solid } from './hand/stroke.mjs'

const egg = '<path d="M12 2.6c4.2 0 7.2 6 7.2 10.6a7.2 7.2 0 0 1-14.4 0C4.8 8.6 7.8 2.6 12 2.6z"/>'
/**
 * Added after the egg and outside what solid returns, so it lies on top and carries its own fill
 * and stroke.
 */
const band =
  '<path d="M4.9 12.2l2.8-2.2 2.9 2.4 2.8-2.4 2.9 2.4 2.7-2.2M6.2 16.8c3.6 1.7 8 1.7 11.6 0" fill="none" stroke="#fff" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round"/>'

/**
 * The assistant is drawn as a set of one and taken out by name, which comes to the same as
 * spreading that set.
 */
export const comments = {
  ...squares(20, { egg: solid(egg, amber, 1) + band }),
  ...squares(16, {
    top: `<rect x="1" y="1" width="22" height="22" rx="6" fill="${red}"/>${lettering('神', { x: 12, y: 12, size: 15, colour: '#fff', weight: 800 })}`,
  }),
  // A mask: it takes the colour of its bubble.
  bubbleTip: picture(10, 6, `<path d="M0 6 3.9.9a1.4 1.4 0 0 1 2.2 0L10 6z" fill="${ink}"/>`),
  assistant: squares(20, {
    assistant: `<circle cx="12" cy="12" r="12" fill="${blue}"/>${solid('<path d="M12 5.2c.8 4 2.8 6 6.8 6.8-4 .8-6 2.8-6.8 6.8-.8-4-2.8-6-6.8-6.8 4-.8 6-2.8 6.8-6.8z"/>', '#fff', 0.8)}`,
  }).assistant,
}
