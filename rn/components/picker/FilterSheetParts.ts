import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { titledSheet } from '@/components/picker/titledSheet'

const label = { position: 'absolute', top: 18, fontSize: 12 } as const

/** A filter sheet with a range slider. */
export const FilterSheetParts = makeParts(tokens => ({
  ...titledSheet(tokens, 20),
  LeftRangeLabel: text({ ...label, left: -16, color: tokens['common-tertiary'] }),
  RightRangeLabel: text({ ...label, right: -16, color: tokens['common-tertiary'] }),
}))
