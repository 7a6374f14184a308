/*
 * Draws a centred notice on a padded ground in the theme's blue, and nothing when the label is
 * missing or empty. The label has no line limit, so a long one wraps.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Line, Label } = makeParts(tokens => ({
  Line: view({ paddingHorizontal: 12, paddingVertical: 8, backgroundColor: tokens['common-blue-bg'] }),
  Label: text({ fontSize: 12, lineHeight: 16, textAlign: 'center', color: tokens['common-blue'] }),
}))

interface Props {
  label?: string
  style?: StyleProp<ViewStyle>
}

/** A notice above a list. */
export const TipLine = ({ label, style }: Props) =>
  label ? (
    <Line style={style}>
      <Label>{label}</Label>
    </Line>
  ) : null
