import type { TextStyle } from 'react-native'
import type { TruncationToken } from '@/components/richText/RichTextProps'

/** What the host's view draws. */
export interface RichText {
  reactId?: string
  /** Lets the host keep the text's layout. */
  useCache?: boolean
  text: string
  textColor?: TextStyle['color']
  fontSize?: number
  fontWeight?: TextStyle['fontWeight']
  lineHeight?: number
  /** Between lines; a whole number. */
  lineSpace?: number
  /** 0 is no limit. */
  numberOfLines?: number
  /** Ends a text that is cut. */
  truncationToken?: TruncationToken
  foldToken?: TruncationToken
}

export const wholeLineSpace = ({ lineSpace = 4 }: Pick<RichText, 'lineSpace'>) =>
  Number.isInteger(lineSpace) ? lineSpace : 4

/** How high a line of Chinese text is by itself, in font sizes. */
const ownHeight = 1.45

/** The style in which the script draws a text as the host's view does. */
export function richTextStyle({ textColor, fontSize = 16, fontWeight, ...lines }: Omit<RichText, 'text'>): TextStyle {
  const lineHeight = lines.lineHeight ?? Math.round(fontSize * ownHeight) + wholeLineSpace(lines)
  return { color: textColor, fontSize, fontWeight, lineHeight }
}
