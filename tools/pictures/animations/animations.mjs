/*
 * Describes the animations as layers of shapes that change at given frames, and exports each as
 * the text that `animation` makes of it. The keys of the objects are frames, 60 to a second. The
 * list's bird and branch also serve for a still picture, so a change to them shows in both.
 */
import { amber, blue, gold, greys } from '../hand/palette.mjs'
import { picture } from '../hand/picture.mjs'
import { birdParts, drawParts, openEye } from '../shapes/bird.mjs'
import { solidThumbPath, thumbPath } from '../shapes/thumb.mjs'
import { chat } from './chat.mjs'
import { animation, layer } from './describe.mjs'

/**
 * A circle of radius 11 in four curves, since the paths of animations take no arcs. It lies around
 * 0,0 and so turns about its own middle.
 */
const ring = 'M0-11C6.08-11 11-6.08 11 0S6.08 11 0 11-11 6.08-11 0-6.08-11 0-11z'

/**
 * The last frame equals the first, 12 percent of the ring after a full turn, so it repeats without
 * a jump.
 */
const loader = animation(32, 32, 60, [
  layer([{ d: ring, line: greys[2], width: 3 }], { at: [16, 16], opacity: 40 }),
  layer([{ d: ring, line: blue, width: 3, trim: { from: 0, to: { 0: 12, 30: 45, 60: 12 } } }], {
    at: [16, 16],
    turn: { 0: 0, 60: 360 },
    isEven: true,
  }),
])

const branch = { d: 'M-28 0h56', line: gold, width: 4 }
const bird = [...birdParts, openEye]

/** The bird hops on its branch. */
const list = animation(90, 90, 60, [
  layer([branch], { at: { 0: [45, 72], 10: [45, 74], 24: [45, 72] } }),
  layer(bird, {
    at: { 0: [45, 69], 10: [45, 71], 26: [45, 55], 42: [45, 70], 50: [45, 69] },
    scale: { 0: [92, 92], 10: [98, 82], 26: [88, 97], 42: [97, 84], 50: [92, 92] },
  }),
])

/**
 * A thick line with round ends, which add half the width on either side: `bar(72, 12, 120, 10)`
 * reaches from 67 to 197, and a length of 0.01 with width 40 gives a disc.
 */
const bar = (x, y, length, width) => ({ d: `M${x} ${y}h${length}`, line: greys[2], width })
const post = [
  bar(34, 20, 0.01, 40),
  bar(72, 12, 120, 10),
  bar(71, 30, 70, 8),
  bar(20, 62, 300, 10),
  bar(20, 82, 220, 10),
]

/** Posts that light up one after the other. */
const page = animation(
  375,
  400,
  90,
  [0, 1, 2].map(i =>
    layer(post, {
      at: [12, 24 + i * 128],
      opacity: { [i * 14]: 20, [i * 14 + 24]: 55, [i * 14 + 48]: 20 },
    }),
  ),
)

const rays = Array.from({ length: 8 }, (_, i) => {
  // Rounded because the cosine of 90 degrees comes out near 6e-17, and the path's reader would
  // take the `e` for a command.
  const [x, y] = [Math.cos, Math.sin].map(part => Number(part((i * Math.PI) / 4).toFixed(3)))
  return `M${x * 13} ${y * 13}L${x * 22} ${y * 22}`
}).join('')

/** It begins as the icon of a post nobody liked, in the middle of twice its size, and ends as that of a liked one. */
const like = animation(48, 48, 48, [
  layer([{ d: rays, line: amber, width: 2, trim: { from: { 10: 0, 34: 100 }, to: { 8: 0, 24: 100 } } }], {
    at: [24, 24],
    opacity: { 8: 0, 10: 100, 26: 100, 34: 0 },
  }),
  layer([{ d: thumbPath, line: greys[3], width: 1.6 }], {
    at: [24, 24],
    centre: [12, 12],
    scale: { 0: [100, 100], 8: [74, 74] },
    opacity: { 7: 100, 8: 0 },
  }),
  layer([{ d: solidThumbPath, fill: blue }], {
    at: [24, 24],
    centre: [12, 12],
    scale: { 8: [74, 74], 20: [122, 122], 32: [94, 94], 42: [100, 100] },
    turn: { 8: 0, 18: -16, 32: 3, 42: 0 },
    opacity: { 7: 0, 8: 100 },
  }),
])

export const animations = { chat, like, list, loader, page }

/** Where the list's animation does not play. */
export const stills = {
  list: picture(
    90,
    90,
    `<g transform="translate(45 72)">${drawParts([branch])}</g><g transform="translate(45 69) scale(.92)">${drawParts(bird)}</g>`,
  ),
}
