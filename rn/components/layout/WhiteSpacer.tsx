/*
 * A full-width strip, 4 high, in the card colour of the theme.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

export const { WhiteSpacer } = makeParts(tokens => ({
  WhiteSpacer: view({ width: '100%', height: 4, backgroundColor: tokens['bg-card'] }),
}))
