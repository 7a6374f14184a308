import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { searchHeader } from '@/styles/search/searchHeader'

/** A header with a field between a way back and a word that gives up. */
export const CancelHeaderStyles = makeParts(tokens => ({
  ...searchHeader,
  SearchWrapper: view({
    zIndex: 1,
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  SearchIcon: image({ width: 12, height: 12 }),
  SearchInput: part(TextInput, {
    flex: 1,
    height: 36,
    marginLeft: 8,
    padding: 0,
    fontSize: 14,
    color: tokens['common-primary'],
  }),
  CancelTextWrapper: touchable({ justifyContent: 'center', height: 44, paddingHorizontal: 6 }),
  CancelText: text({ fontSize: 15, color: tokens['common-primary'] }),
}))
