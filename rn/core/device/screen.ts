/*
 * Derives bar heights, bottom margins and scaled sizes from the platform and the window. The
 * window is read at each call, so a turned phone gets fresh values.
 */
import { Dimensions, Platform, StatusBar } from 'react-native'
import { isIOS } from '@/core/device/isIOS'

/** The long sides, in points, of the phones with a notch or a home indicator. */
const notchedHeights = [780, 812, 844, 852, 874, 896, 912, 926, 932, 956]

export function isIphoneX() {
  const { width, height } = Dimensions.get('window')
  return Platform.OS === 'ios' && !Platform.isPad && notchedHeights.includes(Math.max(width, height))
}

export const ifIphoneX = <T>(notched: T, other: T) => (isIphoneX() ? notched : other)

export const getStatusBarHeight = () => (isIOS() ? ifIphoneX(44, 20) : (StatusBar.currentHeight ?? 0))
export const getBottomSpace = () => ifIphoneX(34, 0)
export const getSafeBottomMargin = () => ifIphoneX(34, 15)

/**
 * Scales a size from a design 375 wide, unrounded: on a window of 390, 100 becomes 104.
 */
export const px2dpBy375 = (size: number) => (size * Dimensions.get('window').width) / 375
export const px2dpBy750 = (size: number) => (size * Dimensions.get('window').width) / 750
