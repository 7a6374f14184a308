/*
 * Draws the emoji for a code point written as text, or nothing if the text names none.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '@/core/theme/Text'

interface Props {
  /** Such as "U+1F600". */
  code?: string
  style?: StyleProp<TextStyle>
}

const styles = StyleSheet.create({ emoji: { fontSize: 14, marginBottom: 1 } })

export function CodePointEmoji({ code = '', style = styles.emoji }: Props) {
  const [, digits = ''] = /^U\+([\da-f]+)$/i.exec(code) ?? []
  const point = Number.parseInt(digits, 16)
  // Unreadable text gives NaN, which fails this comparison. The bound also keeps
  // String.fromCodePoint from throwing a RangeError.
  return point <= 0x10ffff ? <Text style={style}>{String.fromCodePoint(point)}</Text> : null
}
