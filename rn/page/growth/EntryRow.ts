import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** One entry of a purse or a bag, its parts side by side. */
export const { EntryRow } = makeParts(tokens => ({
  EntryRow: view({
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: tokens['bg-card'],
  }),
}))
