import { Dimensions, PixelRatio } from 'react-native'

// biome-ignore lint/plugin: it is known by this name
export let baseW = 375
export const deviceW = Dimensions.get('window').width
export const dpr = PixelRatio.get()
/** One physical pixel, for hairlines. */
export const onepx = 1 / dpr

/** A size of the drawing, which is 375 wide until `setBase` says otherwise. */
export const pt = (size: number) => (baseW === deviceW ? size : (size * deviceW) / baseW)

export function setBase(width: number) {
  if (!Number.isFinite(width)) throw new Error('base width must be number')
  baseW = width
}
