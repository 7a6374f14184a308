import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** Columns that scroll under a band, which frames the third row below a column's title. */
export const WheelPickerStyles = makeParts(() => ({
  PickerContainer: view({
    position: 'relative',
    flexDirection: 'row',
    width: '100%',
    height: 285,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  PickerSubTitle: text({
    paddingTop: 24,
    paddingBottom: 16,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    textAlign: 'center',
    color: color.gray_900,
  }),
  PickerItem: text(
    { height: 44, fontSize: 14, lineHeight: 44, fontWeight: '400', textAlign: 'center', color: color.gray_900 },
    { isChosen: { fontSize: 16, fontWeight: '600' } },
  ),
  // The row beneath it is still tapped and dragged.
  ChosenLine: view({
    position: 'absolute',
    top: 148,
    left: 0,
    width: '100%',
    height: 44,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: color.gray_400,
    pointerEvents: 'none',
  }),
}))
