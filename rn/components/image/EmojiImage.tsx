import { Image, type ImageStyle, type StyleProp } from 'react-native'
import { emojiPictures } from '@/resource/kit/emoji/emojiPictures'

interface Props {
  /** As texts write it: "[微笑]", or the name alone. */
  code?: string | null
  size?: number
  style?: StyleProp<ImageStyle>
}

/** One emoji, beside a text. */
export function EmojiImage({ code, size = 14, style }: Props) {
  const name = code?.replace(/^\[|\]$/g, '') ?? ''
  if (!Object.hasOwn(emojiPictures, name)) return null
  const source = emojiPictures[name as keyof typeof emojiPictures]
  return <Image accessibilityLabel={name} source={source} style={[{ width: size, height: size }, style]} />
}
