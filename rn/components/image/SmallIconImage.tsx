import { Image } from 'react-native'
import thumb from '@/resource/kit/badge/thumb.png'

const size = { width: 14, height: 12 }

export const SmallIconImage = () => (
  <Image source={thumb} resizeMode="contain" resizeMethod="resize" fadeDuration={0} style={size} />
)
