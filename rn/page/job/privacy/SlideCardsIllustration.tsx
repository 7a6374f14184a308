/*
 * Draws three pictures in a box of fixed size, placed absolutely so that they overlap.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { SLIDE_CARD_1, SLIDE_CARD_2, SLIDE_CARD_3 } from '@/page/job/privacy/privacyPictures'

/**
 * Left and Right, 183 wide each in a box of 253, overlap by 113. Front starts 26 above the box,
 * within its top margin of 44, and is rendered last to lie on top.
 */
const { Box, Left, Right, Front } = makeParts(() => ({
  Box: view({ alignSelf: 'center', width: 253, height: 247, marginTop: 44 }),
  Left: image({ position: 'absolute', top: 0, left: 0, width: 183, height: 213 }),
  Right: image({ position: 'absolute', top: 0, right: 0, width: 183, height: 213 }),
  Front: image({ position: 'absolute', top: -26, left: 22, width: 211, height: 247 }),
}))

/** Three cards of jobs, one over the other. */
export const SlideCardsIllustration = () => (
  <Box>
    <Left source={{ uri: SLIDE_CARD_1 }} />
    <Right source={{ uri: SLIDE_CARD_3 }} />
    <Front source={{ uri: SLIDE_CARD_2 }} />
  </Box>
)
