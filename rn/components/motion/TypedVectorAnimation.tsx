/*
 * Shows a list's loader, either as a looping animation or as a still picture. Leaving `animType`
 * out gives the animation.
 */
import { Image, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import list from '@/resource/kit/animation/list.json'
import still from '@/resource/kit/animation/list.png'

interface Props {
  /** Anything but "lottie" stands still. */
  animType?: string
  style?: StyleProp<ViewStyle & ImageStyle>
}

/**
 * Stands first in both style arrays, so the caller's style can change the width and height.
 */
const size = { width: 90, height: 90 }

/** The loader of a list. */
export const TypedVectorAnimation = ({ animType = 'lottie', style }: Props) =>
  animType === 'lottie' ? (
    <AnimationPlayer source={list} autoPlay loop style={[size, style]} />
  ) : (
    <Image source={still} resizeMode="contain" resizeMethod="resize" fadeDuration={0} style={[size, style]} />
  )
