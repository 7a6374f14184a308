/*
 * Loops the page loader across the full width of the device, on a ground in the page's background
 * colour.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import page from '@/resource/kit/animation/page.json'

const { Ground } = makeParts(tokens => ({ Ground: view({ flex: 1, backgroundColor: tokens['bg-page'] }) }))

/**
 * Keeps the drawing's proportions: one of 200 by 100 would be 187.5 high at a width of 375. It is
 * worked out once, when the module loads.
 */
const fullWidth = { width: deviceW, height: (deviceW * page.h) / page.w }

/** The loader of a whole page. */
export const FullWidthVectorAnimation = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Ground>
    <AnimationPlayer source={page} autoPlay loop style={[fullWidth, style]} />
  </Ground>
)
