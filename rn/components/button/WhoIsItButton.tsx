import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { boldStyle } from '@/components/scale/boldStyle'

const { Box, Label } = makeParts(() => ({
  Box: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    height: 28,
    borderRadius: 14,
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: '#1963FF',
  }),
  Label: text({ fontSize: 14, lineHeight: 20, fontWeight: boldStyle('600'), color: '#1963FF' }),
}))

/** Its press never reaches the card around it. */
export const WhoIsItButton = ({ onPress }: { onPress?: () => void }) => (
  <Box
    activeOpacity={1}
    hitSlop={6}
    onPress={event => {
      event.stopPropagation()
      onPress?.()
    }}
  >
    <Label>看看是谁</Label>
  </Box>
)
