/*
 * Draws one small picture, whose address comes with the app's own JSON, without a fade.
 */
import { Image } from 'react-native'
import pictures from '@/resource/kit/inline.json'

const source = { uri: pictures.thumb }
const size = { width: 14, height: 12 }

export const SmallIconImage = () => (
  <Image source={source} resizeMode="contain" resizeMethod="resize" fadeDuration={0} style={size} />
)
