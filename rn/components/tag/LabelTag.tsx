/*
 * Draws a one-line tag in the theme's blue or in the caller's colours, and nothing for an empty
 * label.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * The frame has no vertical padding, so the text's line of 16 alone sets the height.
 */
const { Frame, Label } = makeParts(tokens => ({
  Frame: view(
    { paddingHorizontal: 4, borderRadius: 3, backgroundColor: tokens['common-blue-bg'] },
    { ground: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Label: text(
    { fontSize: 10, lineHeight: 16, color: tokens['common-blue'] },
    { color: (color: string) => ({ color }) },
  ),
}))

interface Props {
  label?: string
  /**
   * Used as given in both themes, unlike the colour of a ColorBorderTag.
   */
  color?: string
  backgroundColor?: string
  style?: StyleProp<ViewStyle>
}

/** What a line says in a word: "首评". */
export const LabelTag = ({ label, color, backgroundColor, style }: Props) =>
  label ? (
    <Frame ground={backgroundColor} style={style}>
      <Label color={color} numberOfLines={1}>
        {label}
      </Label>
    </Frame>
  ) : null
