/*
 * Renders one pressable picture for a contact card; the caller decides the picture, the label and
 * what a press does. The label is not drawn: it reaches accessibility tools, and the tests look
 * the buttons up by it.
 */
import type { ImageSourcePropType } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { square } from '@/components/scale/square'

interface Props {
  source: ImageSourcePropType
  label: string
  onPress: () => void
}

const { Box, Picture } = makeParts(() => ({
  Box: touchable({ marginRight: 8 }),
  Picture: image(square(vwv(56))),
}))

/** A small round way to somebody, on their card. */
export const ContactImageButton = ({ source, label, onPress }: Props) => (
  <Box accessibilityRole="button" accessibilityLabel={label} hitSlop={8} pressThrottle={500} onPress={onPress}>
    <Picture source={source} resizeMode="contain" />
  </Box>
)
