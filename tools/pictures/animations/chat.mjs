import { animation, layer } from './describe.mjs'

const white = '#ffffff'
const bubble =
  'M0-15C9.6-15 17-8.7 17-.6S9.6 13.8 0 13.8C-2 13.8-3.9 13.5-5.7 13L-12.4 16.4-11.2 9.6C-14.8 7-17 3.4-17-.6-17-8.7-9.6-15 0-15z'
const dot = 'M-.01 0h.02'

/** A white bubble whose dots hop one after the other. It begins and ends as it stands still. */
export const chat = animation(50, 50, 60, [
  layer([{ d: bubble, fill: white }], {
    at: [25, 25],
    scale: { 0: [100, 100], 8: [90, 90], 20: [108, 108], 32: [100, 100] },
  }),
  ...[-7, 0, 7].map((x, i) =>
    layer([{ d: dot, line: '#1963ff', width: 4 }], {
      at: { [i * 8 + 12]: [25 + x, 24.4], [i * 8 + 22]: [25 + x, 19.4], [i * 8 + 34]: [25 + x, 24.4] },
    }),
  ),
])
