/*
 * Loops the small loader in the middle of a box. The caller's style goes to the box, so only
 * `size` changes the animation itself.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import loader from '@/resource/kit/animation/loader.json'

interface Props {
  /**
   * The side of its square.
   */
  size?: number
  style?: StyleProp<ViewStyle>
}

const { Box } = makeParts(() => ({ Box: view({ alignItems: 'center', justifyContent: 'center' }) }))

/** The small loader, beside a text. */
export const VectorAnimation = ({ size = 32, style }: Props) => (
  <Box style={style}>
    <AnimationPlayer source={loader} autoPlay loop style={{ width: size, height: size }} />
  </Box>
)
