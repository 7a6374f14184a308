import { type GestureResponderEvent, type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { DrefLegacyText } from '@/components/richText/DrefLegacyText'

interface Props {
  text?: string
  numberOfLines?: number
  onPress?: (press: GestureResponderEvent) => void
  style?: StyleProp<TextStyle>
}

const { words } = StyleSheet.create({ words: { fontSize: 16, lineHeight: 22 } })

/** What an ad says. Where it holds a link, only the link opens something. */
export const AdWords = ({ text = '', numberOfLines = 5, onPress, style }: Props) => (
  <DrefLegacyText
    text={text.trim()}
    numberOfLines={numberOfLines}
    emojiSize={16}
    style={[words, style]}
    callback={text.includes('url=') ? undefined : onPress}
  />
)
