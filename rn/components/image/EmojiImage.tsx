import { Image } from 'react-native'
import { EmojiImageTable } from '@/components/richText/EmojiImageTable'

const size = { width: 14, height: 14 }

/** An emoji by its code in texts: "[微笑]". */
export function EmojiImage({ code }: { code: string }) {
  const uri = EmojiImageTable[code]
  return uri ? <Image source={{ uri }} accessibilityLabel={code.slice(1, -1)} style={size} /> : null
}
