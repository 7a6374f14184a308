/*
 * Checks the notch, bar and margin measures for mocked window sizes on both platforms.
 */
import { startHost } from '@test/startHost'
import { Dimensions } from 'react-native'
import { expect, test, vi } from 'vitest'
import {
  getBottomSpace,
  getSafeBottomMargin,
  getStatusBarHeight,
  isIphoneX,
  px2dpBy375,
  px2dpBy750,
} from '@/core/device/screen'

// The second row is the first phone turned: the longer side, 844, still counts. Android has the
// same size, yet no notch, as the platform is asked too.
test.each([
  ['ios', 390, 844, [true, 44, 34, 34]],
  ['ios', 844, 390, [true, 44, 34, 34]],
  ['ios', 375, 667, [false, 20, 0, 15]],
  ['android', 390, 844, [false, 24, 0, 15]],
] as const)('%s, %i by %i: notch, status bar, bottom inset and margin are %j', (platform, width, height, facts) => {
  startHost({ platform })
  vi.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 3, fontScale: 1 })
  expect([isIphoneX(), getStatusBarHeight(), getBottomSpace(), getSafeBottomMargin()]).toEqual(facts)
  expect([px2dpBy375(375), px2dpBy750(750)]).toEqual([width, width])
})
