import { escapeRegExp } from 'es-toolkit'
import { Text as InnerText, type StyleProp, type TextProps, type TextStyle } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { Text } from '@/core/theme/Text'

interface Props extends Omit<TextProps, 'children'> {
  text?: string | null
  /** Taken literally. Where two begin at the same place, the first one listed is marked. */
  keywords?: string | readonly string[] | null
  highlightColor?: string
  normalColor?: string
  ignoreCase?: boolean
  highlightStyle?: StyleProp<TextStyle>
  normalStyle?: StyleProp<TextStyle>
}

/** A text in which the words that were searched for stand out. */
export function KeywordHighlightText({
  text,
  keywords,
  highlightColor,
  normalColor,
  ignoreCase = true,
  highlightStyle,
  normalStyle,
  style,
  ...props
}: Props) {
  const { tokens, isDark } = useTheme()
  const color = { color: normalColor ?? (isDark ? tokens['common-primary'] : '#333333') }
  const normal = [color, normalStyle]
  const highlighted = [{ color: highlightColor ?? tokens['common-blue'] }, highlightStyle]

  const pieces = splitAt(text || '', keywords, ignoreCase)
  if (pieces.length === 1) {
    return (
      <Text {...props} style={[normal, style]}>
        {text}
      </Text>
    )
  }
  return (
    // The colour is that of the ellipsis too.
    <Text {...props} style={[color, style]}>
      {pieces.map((piece, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece has nothing but its place
        <InnerText key={index} style={index % 2 ? highlighted : normal}>
          {piece}
        </InnerText>
      ))}
    </Text>
  )
}

/** What stands between the keywords, and every second one a keyword as the text writes it. */
function splitAt(text: string, keywords: Props['keywords'], ignoreCase: boolean) {
  const words = [keywords ?? []].flat().filter(word => word?.trim())
  if (words.length === 0) return [text]
  return text.split(new RegExp(`(${words.map(escapeRegExp).join('|')})`, ignoreCase ? 'gi' : 'g'))
}
