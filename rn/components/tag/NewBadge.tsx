/*
 * Draws a small red mark with the character for "new"; the caller's style only reaches the box.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

/**
 * The ground is a see-through red that is the same in both themes, while the text's red follows
 * the theme.
 */
const { Box, Label } = makeParts(tokens => ({
  Box: view({
    minWidth: 14,
    minHeight: 14,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: 'rgba(255, 0, 31, 0.1)',
  }),
  Label: text({ fontSize: 10, lineHeight: 14, color: tokens['common-red'] }),
}))

export const NewBadge = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Box style={style}>
    <Label>新</Label>
  </Box>
)
