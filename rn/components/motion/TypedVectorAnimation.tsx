import { Image, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import { AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { usePlayer } from '@/components/motion/usePlayer'
import list from '@/resource/kit/animation/list.json'
import still from '@/resource/kit/animation/list.png'

interface Props {
  /** Anything but "lottie" stands still. */
  animType?: string
  style?: StyleProp<ViewStyle & ImageStyle>
}

/** The loader of a list. */
export function TypedVectorAnimation({ animType = 'lottie', style }: Props) {
  const player = usePlayer()
  if (animType !== 'lottie') return <Image source={still} resizeMode="contain" style={style} />
  return <AnimationPlayer ref={player} source={list} autoPlay loop style={[{ width: 90, height: 90 }, style]} />
}
