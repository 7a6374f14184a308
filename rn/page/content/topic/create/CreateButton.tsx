/*
 * Draws a small blue pill with a fixed label and leaves what a tap does to its caller.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { color } from '@/components/theme/palette'

/**
 * The box is measured through `px2dpBy393` while the label keeps a font size of 12, so a longer
 * label may need a wider box.
 */
const { Box, Label } = makeParts(() => ({
  Box: touchable({
    alignItems: 'center',
    justifyContent: 'center',
    width: px2dpBy393(52),
    height: px2dpBy393(28),
    borderRadius: px2dpBy393(22),
    backgroundColor: '#1963FF',
  }),
  Label: text({ fontSize: 12, fontWeight: 'bold', color: color.gray_000 }),
}))

/** Stands in the title bar of topics, and leads to a new one. */
export const CreateButton = ({ onPress }: { onPress: () => void }) => (
  <Box hitSlop={8} onPress={onPress}>
    <Label>创建</Label>
  </Box>
)
