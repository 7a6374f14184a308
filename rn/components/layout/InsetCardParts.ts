/*
 * Pads a full-width frame by 12 at each side; the card's own 100% counts inside that padding.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

export const InsetCardParts = makeParts(tokens => ({
  OuterCard: view({ width: '100%', paddingHorizontal: 12 }),
  InnerCard: view({ width: '100%', minHeight: 25, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
}))
