/*
 * Draws a single line of tappable text in the theme's primary colour on dark and a fixed dark grey
 * otherwise.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

interface Props {
  /**
   * Missing or empty text draws nothing, not even the tappable box.
   */
  children?: string
  onPress?: () => void
}

const { Box, Label } = makeParts((tokens, isDark) => ({
  Box: touchable({ height: 40, justifyContent: 'center', marginRight: 10 }),
  Label: text({ fontSize: 15, color: isDark ? tokens['common-primary'] : '#333333' }),
}))

/** The text button at the right end of a title bar. */
export const RightButton = ({ children, onPress }: Props) =>
  children ? (
    <Box hitSlop={10} onPress={onPress}>
      <Label numberOfLines={1}>{children}</Label>
    </Box>
  ) : null
