import { Animated, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part } from '@/components/parts/Part'
import { LIGHT_HEIGHT, LIGHT_VISIBLE_HEIGHT, LIGHT_VISIBLE_WIDTH, LIGHT_WIDTH } from '@/page/growth/medal/medalSizes'
import beam from '@/resource/growth/medal/beam.png'

interface Props {
  style?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>
}

// The middle of each box is a corner of the screen: what turns the box turns the beam about that corner.
const box = {
  position: 'absolute',
  top: -LIGHT_VISIBLE_HEIGHT,
  width: 2 * LIGHT_VISIBLE_WIDTH,
  height: 2 * LIGHT_VISIBLE_HEIGHT,
  pointerEvents: 'none',
} satisfies ViewStyle

const light = { position: 'absolute', bottom: 0, width: LIGHT_WIDTH, height: LIGHT_HEIGHT } satisfies ImageStyle

const { LeftBox, RightBox, LeftBeam, RightBeam } = makeParts(() => ({
  LeftBox: part(Animated.View, { ...box, left: -LIGHT_VISIBLE_WIDTH }),
  RightBox: part(Animated.View, { ...box, right: -LIGHT_VISIBLE_WIDTH }),
  LeftBeam: image({ ...light, right: 0 }),
  RightBeam: image({ ...light, left: 0, transform: [{ scaleX: -1 }] }),
}))

/** From the upper corners down to the medal. */
export const LeftLight = ({ style }: Props) => (
  <LeftBox style={style}>
    <LeftBeam source={beam} resizeMode="stretch" />
  </LeftBox>
)

export const RightLight = ({ style }: Props) => (
  <RightBox style={style}>
    <RightBeam source={beam} resizeMode="stretch" />
  </RightBox>
)
