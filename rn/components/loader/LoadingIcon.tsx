/*
 * Draws a picture that turns once a second, driven by the animated value from `useLoop`.
 */
import { useState } from 'react'
import { Animated, Easing, type ImageProps, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { useLoop } from '@/components/loader/useLoop'
import pictures from '@/resource/kit/inline.json'

export interface LoadingIconProps extends Omit<ImageProps, 'source' | 'style'> {
  source?: ImageProps['source']
  style?: StyleProp<ImageStyle>
}

const spinner = { uri: pictures.spinner }

const styles = StyleSheet.create({ icon: { width: 16, height: 16 } })

/**
 * Linear, so that the speed does not dip where one turn meets the next.
 */
const turn = (value: Animated.Value) =>
  Animated.timing(value, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: true })

/** A picture that turns. */
export function LoadingIcon({ source = spinner, style, ...image }: LoadingIconProps) {
  const value = useLoop(turn)
  // Built once per mount; a value of 0.25 gives 90deg.
  const [rotation] = useState(() => ({
    transform: [{ rotate: value.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }],
  }))
  // The rotation comes last, so a `transform` in the caller's `style` is replaced.
  return <Animated.Image {...image} source={source} style={[styles.icon, style, rotation]} />
}
