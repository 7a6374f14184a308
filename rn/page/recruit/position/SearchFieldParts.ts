import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** A search field over a recruiter's positions. */
export const SearchFieldParts = makeParts(tokens => ({
  SearchWrap: view({
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: scaleSize(72),
    borderRadius: scaleSize(36),
    backgroundColor: tokens['bg-card'],
  }),
  SearchIcon: image({
    width: scaleSize(24),
    height: scaleSize(24),
    marginHorizontal: scaleSize(24),
    tintColor: tokens['common-tertiary'],
  }),
  InputBox: part(TextInput, { flex: 1, height: scaleSize(72), paddingVertical: 0, color: tokens['common-primary'] }),
  ClearIcon: image({
    width: scaleSize(24),
    height: scaleSize(24),
    marginHorizontal: scaleSize(24),
    tintColor: tokens['common-tertiary'],
  }),
}))
