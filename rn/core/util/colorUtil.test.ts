/*
 * Checks the reading of short hex colours and the colours computed along a gradient.
 */
import { expect, test } from 'vitest'
import { colorUtil } from '@/core/util/colorUtil'

test('short colours are doubled', () => {
  expect([colorUtil.hexToRgb('#0aF'), colorUtil.hexToRgb('0af')]).toEqual([
    [0, 170, 255],
    [0, 170, 255],
  ])
})

test('a gradient ends with its last colour, however many it has', () => {
  // With eleven colours, place 1 lies below no stop, so the search has to settle on the last
  // index.
  const colors = [...Array(10).fill('#000000'), '#ffffff']
  expect(colorUtil.getColorByPercentage(colors, 1)).toBe('#ffffff')
})

// Channels are cut, not rounded: halfway from 0 to ff is 127.5, which gives 7f. Given colours keep
// their spelling, while the computed one at the end has six digits.
test.each([
  [['#000000', '#ffffff'], 0, ['#000000', '#000000']],
  [['#000000', '#ff0301'], 0.5, ['#000000', '#7f0100']],
  [['#000', '#fff'], 1, ['#000', '#ffffff']],
  [['#000000', '#ff0000', '#ffff00'], 0.5, ['#000000', '#ff0000']],
  [['#000000', '#ff0000', '#ffff00'], 0.75, ['#000000', '#ff0000', '#ff7f00']],
  [['#000000', '#ff0000', '#ffff00'], 1, ['#000000', '#ff0000', '#ffff00']],
])('the gradient %j up to %d is %j', (colors, place, range) => {
  expect(colorUtil.getColorRangeByPercentage(colors, place)).toEqual(range)
})
