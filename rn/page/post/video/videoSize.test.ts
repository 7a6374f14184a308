/*
 * Checks the sizes worked out for videos in cards and in the player, with numbers that reach each
 * early return and both cuts.
 */
import { expect, test } from 'vitest'
import { getPlayerSize, getVideoSize } from '@/page/post/video/videoSize'

// For the lying one, 1600 * 200 / 400 gives 800, `max` cuts it to 500, and halving gives 250 by
// 100. In the last row the list's width cuts 800 to 320, but the height stays 400 / 2.
test.each([
  ['given proportions', { width: 16, height: 9, w: 1, h: 1 }, [320, 180]],
  ['a source without size', { w: 0, h: 720 }, [0, 0]],
  ['as wide as the list', { w: 1280, h: 720, mode: '0' }, [320, 180]],
  ['on its way, without a size to be shown in', { w: 1280, h: 720 }, [320, 180]],
  ['lying, cut at the most', { w: 1600, h: 400, fixed: 200, max: 500 }, [250, 100]],
  ['upright, cut at the most', { w: 400, h: 1600, fixed: 200, max: 500 }, [100, 250]],
  ['wider than the list', { w: 1600, h: 400, fixed: 400, max: 1600 }, [320, 200]],
])('a video in a card: %s', (_name, video, [width, height]) => {
  expect(getVideoSize(video, 320)).toEqual({ width, height })
})

test('a video as a square, and one without measures of the list', () => {
  expect(getVideoSize({ w: 400, h: 1600, fixed: 200, max: 500 }, 320, true)).toEqual({ width: 100, height: 100 })
  expect(getPlayerSize({ width: 4, height: 3 }, 320)).toEqual({ width: 320, height: 240 })
  expect(getPlayerSize({ w: 0, h: 3 }, 320)).toEqual({ width: 0, height: 0 })
  // Without `width` and `height` just the direction counts, so both give the same fixed upright
  // size.
  expect(getPlayerSize({ w: 9, h: 16 }, 320)).toEqual(getPlayerSize({ w: 720, h: 1280 }, 200))
})
