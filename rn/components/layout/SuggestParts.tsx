/*
 * Supplies the styled parts of a suggestion list that is pinned to the bottom of its parent and
 * lifted by the height of the keyboard. Taps on a suggestion are handled while the keyboard is
 * open, instead of being spent on closing it. The list's props are spread last, so a caller can
 * override that.
 */
import { FlatList, type FlatListProps } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { KTTouchableHighlight } from '@/components/touch/KTTouchableHighlight'
import { ifIphoneX } from '@/core/device/screen'

// biome-ignore lint/suspicious/noExplicitAny: suggestions are records of many kinds
const Suggestions = (props: FlatListProps<any>) => <FlatList keyboardShouldPersistTaps="handled" {...props} />

/** What an input suggests, above the keyboard. */
export const SuggestParts = makeParts(tokens => {
  // Both margins of the list include this amount: a keyboardSpace of 300 gives 300 + underList,
  // and 0 gives the same margin as leaving the prop out.
  const underList = ifIphoneX(44, 34)
  return {
    SuggestList: part(
      Suggestions,
      { marginBottom: underList },
      { keyboardSpace: (height: number) => ({ marginBottom: height + underList }) },
    ),
    SugWrapper: part(KTTouchableHighlight, {
      flexDirection: 'row',
      alignItems: 'center',
      width: '100%',
      height: scaleSize(96),
    }),
    SugBox: view({ flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(24) }),
    SugText: text({ fontSize: scaleSize(30), fontWeight: '500', color: tokens['common-primary'] }),
    Container: view({ position: 'absolute', right: 0, bottom: 0, left: 0 }),
  }
})
