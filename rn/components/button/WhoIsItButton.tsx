/*
 * Draws a small outlined button whose border and label share one blue, and keeps its press to
 * itself.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { boldStyle } from '@/components/scale/boldStyle'

const { Box, Label } = makeParts((tokens, isDark) => {
  // Only the dark theme takes its blue from the tokens; the light one has a fixed value.
  const blue = isDark ? tokens['common-blue'] : '#1963FF'
  return {
    Box: touchable({
      alignItems: 'center',
      justifyContent: 'center',
      width: 80,
      height: 28,
      borderRadius: 14,
      borderWidth: 1,
      borderStyle: 'solid',
      borderColor: blue,
    }),
    Label: text({ fontSize: 14, lineHeight: 20, fontWeight: boldStyle('600'), color: blue }),
  }
})

/** Its press never reaches the card around it. */
export const WhoIsItButton = ({ onPress }: { onPress?: () => void }) => (
  <Box
    activeOpacity={1}
    hitSlop={6}
    onPress={event => {
      // Comes first, so the press is held back even when no handler was given.
      event.stopPropagation()
      onPress?.()
    }}
  >
    <Label>看看是谁</Label>
  </Box>
)
