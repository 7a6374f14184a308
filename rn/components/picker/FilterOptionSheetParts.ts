import { makeParts } from '@/components/parts/makeParts'
import { scrollView, touchable, view } from '@/components/parts/Part'
import { titledSheet } from '@/components/picker/titledSheet'
import { scaleSize } from '@/components/scale/design750'

/** A filter sheet with a plain list of options. */
export const FilterOptionSheetParts = makeParts(tokens => ({
  ...titledSheet(tokens, scaleSize(30)),
  TextWrap: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: '100%' }),
  OptionWrapper: scrollView({ width: '100%', paddingBottom: scaleSize(40), backgroundColor: tokens['bg-card'] }),
  OptionItem: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: scaleSize(35),
    paddingHorizontal: scaleSize(32),
  }),
}))
