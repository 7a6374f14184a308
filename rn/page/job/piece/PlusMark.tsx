/*
 * Draws a plus from two equal bars that lie over each other, one of them turned by 90 degrees.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/**
 * `top` shifts the box by 4 without moving its neighbours.
 */
const { Box, Bar } = makeParts(tokens => ({
  Box: view({ alignItems: 'center', justifyContent: 'center', top: 4, width: 10, height: 10 }),
  Bar: view(
    { position: 'absolute', width: 10, height: 1.67, backgroundColor: tokens['common-link'] },
    { upright: { transform: [{ rotate: '90deg' }] } },
  ),
}))

/** Stands in a line of text. */
export const PlusMark = () => (
  <Box>
    <Bar />
    <Bar upright />
  </Box>
)
