import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** The card below the header: it lies over the header's lower edge. */
export const { DetailMainCard } = makeParts(tokens => ({
  DetailMainCard: view({
    borderRadius: 12,
    marginTop: -13,
    paddingTop: 0,
    overflow: 'hidden',
    backgroundColor: tokens['bg-card'],
  }),
}))
