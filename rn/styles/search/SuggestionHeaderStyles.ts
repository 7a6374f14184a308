import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { searchHeader } from '@/styles/search/searchHeader'

/** A header with a way back, and suggestions with logos. */
export const SuggestionHeaderStyles = makeParts(tokens => ({
  ...searchHeader,
  SugItem: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: scaleSize(96),
    paddingHorizontal: scaleSize(32),
  }),
  SugLogo: netImage({
    width: scaleSize(40),
    height: scaleSize(40),
    marginRight: scaleSize(16),
    borderWidth: 0.5,
    borderRadius: 4,
    borderColor: tokens['common-border'],
  }),
}))
