/*
 * Moves its children in from one screen height below their place. `useSpringIn` owns the value and
 * starts the spring on mount, and the component maps it to a vertical shift. Later redraws do not
 * play it again.
 */
import { type ReactNode, useEffect, useState } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { DEVICE_HEIGHT } from '@/components/scale/design750'

interface Props {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** Its content springs up from below the screen when it is first shown. */
export function SpringSlideIn({ children, style }: Props) {
  const { transform_y_value } = useSpringIn()
  const [place] = useState(() => ({
    transform: [{ translateY: transform_y_value.interpolate({ inputRange: [0, 1], outputRange: [DEVICE_HEIGHT, 0] }) }],
  }))
  // The shift comes last, so a `transform` in the caller's style is replaced by it.
  return <Animated.View style={[style, place]}>{children}</Animated.View>
}

function useSpringIn() {
  const [transform_y_value] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const spring = Animated.spring(transform_y_value, { toValue: 1, tension: 50, friction: 8, useNativeDriver: true })
    spring.start()
    return () => spring.stop()
  }, [transform_y_value])
  return { transform_y_value }
}
