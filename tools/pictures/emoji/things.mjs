/*
 * Draws the emoji that are not faces, each as one whole piece of SVG text on the 24-unit grid.
 * emoji.mjs joins them with the faces into one set, so they share its size and its space of names.
 */
import { brown, gold } from '../hand/palette.mjs'
import { stroke } from '../hand/stroke.mjs'
import { thumb } from '../shapes/thumb.mjs'

/**
 * The same red as the hearts in features.mjs, written out in both places, so a change here leaves
 * those as they are.
 */
const red = '#f0384b'
/**
 * Bare path data without a tag, so that the whole heart and the broken one can each add their own
 * fill or mask.
 */
const heart =
  'M12 21C5.4 16.6 2 13 2 8.6 2 5.4 4.4 3 7.4 3c1.9 0 3.6 1 4.6 2.6C13 4 14.7 3 16.6 3 19.6 3 22 5.4 22 8.6c0 4.4-3.4 8-10 12.4z'
/**
 * The thumb is enlarged about the middle of the grid, since 12 × 1.15 − 1.8 = 12. It therefore
 * stays in place when thumbDown gives it a half turn about 12,12, which also swaps left and right.
 */
const raised = `<g transform="translate(-1.7 -1.8) scale(1.15)" fill="#ffc93c" stroke="#e08a00" stroke-width="1" stroke-linejoin="round">${thumb}</g>`

/**
 * In the mask of the broken heart, white keeps and black removes, so the crack is a real gap
 * through which the ground shows. It runs from y = 4, above the notch at 5.6, to 23, below the tip
 * at 21, and so parts the heart completely. In the other drawings the later shapes lie over the
 * earlier ones, as the ribbon over the box of the gift.
 */
export const things = {
  thumbUp: raised,
  thumbDown: `<g transform="rotate(180 12 12)">${raised}</g>`,
  heart: `<path d="${heart}" fill="${red}"/><path d="M5 8.8c0-1.6 1.1-2.8 2.6-2.8" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" opacity=".7"/>`,
  heartbroken: `<mask id="crack"><path d="M0 0h24v24H0z" fill="#fff"/>${stroke('<path d="m12.6 4-2.6 5.2 4 2.8-3.4 3.6L12.2 23"/>', '#000', 1.8)}</mask><path d="${heart}" fill="${red}" mask="url(#crack)"/>`,
  rose: `${stroke('<path d="M12 13v9M12 19.4c2.6.4 4.6-.6 5.6-2.8-2.6-.6-4.6.4-5.6 2.8zM12 17.6c-2.4 0-4-1.2-4.6-3.2"/>', '#14a66b', 1.7)}<path d="M6 5.4C7.8 5.6 9 5 10 3.6c.6-.9 1.4-1.6 2-1.6s1.4.7 2 1.6c1 1.4 2.2 2 4 1.8.6 4.8-1.6 8.6-6 8.6S5.4 10.2 6 5.4z" fill="${red}"/><path d="M8.6 7.6c1.4 2 5.4 2 6.8-.4M12 2.4c-1.6 2.4-1 4.6 1.2 5.6" fill="none" stroke="#b81f33" stroke-width="1.2" stroke-linecap="round"/>`,
  coffee: `<path d="M3.6 9.4h13.2v6.2a4.6 4.6 0 0 1-4.6 4.6h-4a4.6 4.6 0 0 1-4.6-4.6z" fill="#5c8dff"/><path d="M3.6 9.4h13.2v2H3.6z" fill="${brown}"/>${stroke('<path d="M16.8 11.4h1.4a2.6 2.6 0 0 1 0 5.2h-1.6"/>', '#5c8dff', 1.8)}${stroke('<path d="M8 6.6c-1-1.2 1-2 0-3.2M12.4 6.6c-1-1.2 1-2 0-3.2"/>', '#9a9dab', 1.5)}`,
  party: `<path d="M2.6 21.4 8 8.6l7.4 7.4z" fill="#ffc93c" stroke="#ffc93c" stroke-width="1.6" stroke-linejoin="round"/><path d="M5 15.6l3.6 3.6M6.6 11.8l5.6 5.6" stroke="${red}" stroke-width="1.6"/>${stroke('<path d="M11.6 8.8c.4-2.2-.2-4-1.6-5.4M15.4 12.4c2.2-.6 4.2 0 5.8 1.6"/>', '#5c8dff', 1.7)}${stroke('<path d="M13.8 10.2 18 6"/>', red, 1.7)}<g fill="#14a66b"><circle cx="14.6" cy="4" r="1.2"/><circle cx="20.4" cy="10" r="1.2"/></g><circle cx="20" cy="3.8" r="1.4" fill="#ffc93c"/>`,
  gift: `<rect x="3.6" y="10.4" width="16.8" height="10.6" rx="1.8" fill="${red}"/><rect x="2.4" y="7" width="19.2" height="4.6" rx="1.4" fill="#ff5a6a"/><path d="M10.4 7h3.2v14h-3.2z" fill="${gold}"/>${stroke('<path d="M12 7C9.4 7 7 6.2 7 4.4 7 2 10.8 1.8 12 7zM12 7c2.6 0 5-.8 5-2.6C17 2 13.2 1.8 12 7z"/>', gold, 1.7)}`,
}
