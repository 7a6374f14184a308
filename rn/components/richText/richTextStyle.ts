import type { TextStyle } from 'react-native'
import type { RichText } from '@/components/richText/NativeRichTextView'

/** How high a line of Chinese text is by itself, in font sizes. */
const ownHeight = 1.45

/** The style in which the script draws a text as the host's view does. */
export const richTextStyle = ({
  textColor,
  fontSize = 16,
  fontWeight,
  lineSpace = 4,
  lineHeight = Math.round(fontSize * ownHeight) + lineSpace,
}: Omit<RichText, 'text'>): TextStyle => ({ color: textColor, fontSize, fontWeight, lineHeight })
