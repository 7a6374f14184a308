import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** Groups rows on a card. */
export const { CardPanel } = makeParts(tokens => ({
  CardPanel: view({ paddingHorizontal: 16, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
}))
