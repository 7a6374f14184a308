/*
 * Draws a small red label placed absolutely, 7 above and 12 beyond the right edge of its parent,
 * so it takes no room among its siblings; without a label it draws nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

const { Frame, Label } = makeParts((tokens, isDark) => ({
  Frame: view({
    position: 'absolute',
    top: -7,
    right: -12,
    padding: 2,
    borderRadius: 3,
    backgroundColor: isDark ? '#451F26' : '#FFE5E8',
  }),
  Label: text({ fontSize: 10, lineHeight: 12, color: tokens['common-red'] }),
}))

interface Props {
  label?: string
  style?: StyleProp<ViewStyle>
}

/** Stands above the end of a title or a tab's name. */
export const RedLabelBadge = ({ label, style }: Props) =>
  label ? (
    <Frame style={style}>
      <Label numberOfLines={1}>{label}</Label>
    </Frame>
  ) : null
