/*
 * Sets a text in the size and colour of either a name or an ordinary line, and hands it with the
 * searched words to the component that highlights them.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { KeywordHighlightText } from '@/components/text/KeywordHighlightText'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  text?: string
  /** They stand out. */
  words?: string | readonly string[]
  isName?: boolean
  numberOfLines?: number
  /**
   * Comes last in the style array, so it wins over the built-in text styles.
   */
  style?: StyleProp<TextStyle>
}

const name: TextStyle = { flexShrink: 1, fontSize: 16, fontWeight: 'bold', lineHeight: 24 }
const line: TextStyle = { flexShrink: 1, fontSize: 12, lineHeight: 17 }

/** A line about a person who was searched for. */
export function HighlightedLine({ text = '', words, isName, numberOfLines = 1, style }: Props) {
  const { tokens } = useTheme()
  return (
    <KeywordHighlightText
      text={text}
      keywords={words}
      normalColor={tokens[isName ? 'common-primary' : 'common-secondary']}
      numberOfLines={numberOfLines}
      style={[isName ? name : line, style]}
    />
  )
}
