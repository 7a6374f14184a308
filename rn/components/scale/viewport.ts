import { Dimensions } from 'react-native'

const { width, height } = Dimensions.get('window')
const ratios = [width / 375, height / 812]

/** How much a 375 × 812 drawing shrinks. It is never enlarged. */
export const MAX_SCALE = Math.min(1, Math.max(...ratios))
export const MIN_SCALE = Math.min(1, ...ratios)
export const maxScaleSize = (size: number) => size * MAX_SCALE
export const minScaleSize = (size: number) => size * MIN_SCALE

// The names are the callers': `vh` goes by the width, `vw` by the height.
export const vh = (size: number) => (width * size) / 375
export const vw = (size: number) => (height * size) / 812

export const getButtonSize = () => (width <= 320 ? 'm' : 'xl')
