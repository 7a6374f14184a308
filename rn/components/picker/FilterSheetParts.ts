/*
 * Adds the parts around a range slider to those of titledSheet, which are spread first, so a part
 * of the same name below would replace one of them.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable } from '@/components/parts/Part'
import { titledSheet } from '@/components/picker/titledSheet'

/**
 * Both labels are out of the flow and reach 16 past their parent's edge.
 */
const label = { position: 'absolute', top: 18, fontSize: 12 } as const

/** A filter sheet with a range slider. */
export const FilterSheetParts = makeParts(tokens => ({
  ...titledSheet(tokens, 20),
  ScrollOptionChoose: touchable({ flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' }),
  ScrollOptionChooseText: text({ fontSize: 12, color: tokens['common-secondary'] }),
  ScrollOptionChooseMore: image({ width: 12, height: 12, marginLeft: 2, tintColor: tokens['common-tertiary'] }),
  LeftRangeLabel: text({ ...label, left: -16, color: tokens['common-tertiary'] }),
  RightRangeLabel: text({ ...label, right: -16, color: tokens['common-tertiary'] }),
}))
