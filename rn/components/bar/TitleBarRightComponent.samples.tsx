/*
 * Sets the plain info button beside the one that fades between two pictures, the latter held at
 * fixed scroll offsets.
 */
import { Animated } from 'react-native'
import { TitleBarRightAnimatedComponent } from '@/components/bar/TitleBarRightAnimatedComponent'
import { TitleBarRightComponent } from '@/components/bar/TitleBarRightComponent'
import type { Samples } from '@/components/sample/Samples'

const onPress = () => {}
/**
 * With a threshold of 200 the fade runs from 199 to 200, so these are its two ends.
 */
const at = (scrollY: number) => (
  <TitleBarRightAnimatedComponent
    animateScrollY={new Animated.Value(scrollY)}
    floatingTabThreshold={200}
    onPress={onPress}
  />
)

const samples: Samples[] = [
  { name: 'TitleBarRightComponent', inline: true, states: { 平常: <TitleBarRightComponent onPress={onPress} /> } },
  { name: 'TitleBarRightAnimatedComponent', inline: true, states: { 图片上: at(199), 标签浮动之后: at(200) } },
]
export default samples
