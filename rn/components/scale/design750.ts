import { Dimensions } from 'react-native'
import { isIOS } from '@/core/device/isIOS'
import { getStatusBarHeight, isIphoneX } from '@/core/device/screen'

// Read once: sizes never follow a later change of the window.
const { width, height } = Dimensions.get('window')

/** A size of the 750-wide drawing, halved whatever the window. */
export const scaleSize = (size: number) => size / 2
export const setSpText = scaleSize

// Multiplied first: 9.6 would come out as 9.600000000000001.
/** Shares of the window's width: of a 750-wide drawing as text and as number, of a 375-wide and a 393-wide one. */
export const vw = (size: number) => `${vwv(size)}px`
export const vwv = (size: number) => (size * width) / 750
export const vw375 = (size: number) => (size * width) / 375
export const vw393 = (size: number) => (size * width) / 393

export const calculateSize = (a: number, b: number, min: number) =>
  Math.max(min / 2, (a / 2) * (b / 2 / Dimensions.get('window').width))

export const circle = (diameter: number) => ({ width: diameter, height: diameter, borderRadius: diameter / 2 })

export const DEVICE_HEIGHT = height

export const calcBarHeight = getStatusBarHeight

/** Free room under a page's last line, a popup's, and the comments above their input. */
export const calcPaddingBottom = () => (isIphoneX() ? 34 : 15)
export const calcModalPaddingBottom = () => (isIphoneX() ? 22.5 : 15)
export const calcFeedDetailKeyboard = () => (isIphoneX() ? 34 : 0)

export const determineIosFontWeight500 = () => (isIOS() ? '500' : 'bold')
