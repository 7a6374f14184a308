/*
 * Draws one line of small grey text inside a thin rounded border; null, undefined or an empty
 * string draws nothing, so a caller may pass its value unchecked.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text as textPart, view } from '@/components/parts/Part'

const { Frame, Label } = makeParts(() => ({
  Frame: view({ paddingHorizontal: 2, borderWidth: 1, borderRadius: 2, borderColor: 'rgba(166, 171, 183, 0.7)' }),
  Label: textPart({ fontSize: 9, lineHeight: 12, color: '#a6abb7' }),
}))

interface Props {
  text?: string | null
  style?: StyleProp<ViewStyle>
}

export const OutlineLabel = ({ text, style }: Props) =>
  text ? (
    <Frame style={style}>
      <Label numberOfLines={1}>{text}</Label>
    </Frame>
  ) : null
