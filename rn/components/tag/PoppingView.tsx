import { Animated, View, type ViewProps } from 'react-native'

interface Props extends ViewProps {
  scale?: Animated.Value
}

/** A view that may be scaled. One that stands still is a plain one, at half the cost. */
export const PoppingView = ({ scale, style, ...view }: Props) =>
  scale ? <Animated.View {...view} style={[style, { transform: [{ scale }] }]} /> : <View {...view} style={style} />
