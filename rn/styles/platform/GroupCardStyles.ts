import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A card around rows that belong together. */
export const GroupCardStyles = makeParts(() => ({
  GroupContainer: view({ marginHorizontal: 12, marginBottom: 12, borderRadius: 8, backgroundColor: color.gray_000 }),
}))
