import { TextInput } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { image, part, text, touchable, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

/** A field, and below it a list of plain lines. */
export const SearchBoxListStyles = makeParts(tokens => ({
  SearchContainer: view({ position: 'relative', height: vwv(72) }),
  TextInput: part(TextInput, {
    height: vwv(72),
    paddingVertical: 0,
    paddingHorizontal: vwv(72),
    borderRadius: vwv(36),
    fontSize: vwv(28),
    color: tokens['common-primary'],
    backgroundColor: tokens['tag-gray-bg'],
  }),
  SearchIcon: image({ position: 'absolute', top: vwv(24), left: vwv(24), width: vwv(24), height: vwv(24) }),
  SearchClearIcon: {
    ...touchable({ position: 'absolute', top: vwv(22), right: vwv(24), width: vwv(24), height: vwv(24) }),
    props: { hitSlop: vwv(22) },
  },
  // Lies over the empty field, which takes the taps.
  Placeholder: text({
    position: 'absolute',
    right: vwv(72),
    left: vwv(72),
    fontSize: vwv(24),
    lineHeight: vwv(72),
    color: tokens['common-tertiary'],
    pointerEvents: 'none',
  }),
  ListContainer: view({ flex: 1, backgroundColor: tokens['bg-card'] }),
  Item: {
    ...text({ height: vwv(104), fontSize: vwv(30), lineHeight: vwv(104), color: tokens['common-primary'] }),
    props: { numberOfLines: 1 },
  },
  ItemSeparator: view({ height: 0.5, backgroundColor: tokens['common-border'] }),
}))
