/*
 * Draws the marks of choosing and rating at two sizes, radio and check marks at 16 and stars at
 * 12, and joins them into one set, so a name may stand in only one of the two groups.
 */
import { amber, blue, off } from './hand/palette.mjs'
import { place, squares } from './hand/picture.mjs'
import { solid, stroke } from './hand/stroke.mjs'
import { disc } from './shapes/frames.mjs'
import { star, tick } from './shapes/signs.mjs'

/**
 * The empty star, and also the grey side of the half star, so the two match.
 */
const dim = `<g opacity=".5">${solid(star, '#9a9dab')}</g>`
/**
 * The two clips meet at x = 12, the middle of the star. They must be put into the same picture as
 * the shapes that name them, since url(#left) is looked up there.
 */
const left = '<clipPath id="left"><path d="M0 0h12v24H0z"/></clipPath>'
const right = '<clipPath id="right"><path d="M12 0h12v24H12z"/></clipPath>'

/**
 * The unchecked ring reaches the edge of the grid: 10.9 + 2.2 / 2 = 12.
 */
export const choices = {
  ...squares(16, {
    radio: `${disc(blue)}<circle cx="12" cy="12" r="4.6" fill="#fff"/>`,
    checked: `${disc(blue)}${place(stroke(tick, '#fff', 3.6), 14, 5, 5.2)}`,
    unchecked: `<circle cx="12" cy="12" r="10.9" fill="none" stroke="${off}" stroke-width="2.2"/>`,
  }),
  ...squares(12, {
    starFull: solid(star, amber),
    starHalf: `${left}${right}<g clip-path="url(#left)">${solid(star, amber)}</g><g clip-path="url(#right)">${dim}</g>`,
    starEmpty: dim,
    starOutline: stroke(star, '#9a9dab', 1.8),
  }),
}
