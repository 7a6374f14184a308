import { makeParts } from '@/components/parts/makeParts'
import { text, touchable } from '@/components/parts/Part'

/** The button at the end of a search bar. It reaches into the margin there. */
export const SearchButtonStyles = makeParts(tokens => ({
  SearchBtnWrapper: touchable(
    {
      alignItems: 'center',
      justifyContent: 'center',
      width: 52,
      height: 28,
      marginRight: -8,
      borderRadius: 14,
      backgroundColor: tokens['common-main'],
    },
    { disabled: { backgroundColor: tokens['btn-disabled-bg'] } },
  ),
  SearchBtnText: text(
    { fontSize: 12, fontWeight: '500', color: tokens['common-text-white'] },
    { disabled: { color: tokens['common-disabled'] } },
  ),
}))
