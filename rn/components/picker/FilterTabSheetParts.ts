import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { titledSheet } from '@/components/picker/titledSheet'

/** A filter sheet with rows of tabs. */
export const FilterTabSheetParts = makeParts(tokens => ({
  ...titledSheet(tokens, 15),
  TabWrap: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    marginBottom: 12,
    backgroundColor: 'transparent',
  }),
  TextWrap: view({
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 28,
    marginRight: 8,
    paddingHorizontal: 12,
    borderRadius: 14,
  }),
}))
