import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** An input with an action beside it and a tip below. */
export const InputBlockStyles = makeParts(() => ({
  Line1: view({ flexDirection: 'row', alignItems: 'center' }),
  InputWrap: view({
    flex: 1,
    height: 88,
    paddingTop: 12,
    paddingHorizontal: 12,
    paddingBottom: 20,
    borderRadius: 8,
    backgroundColor: color.gray_100,
  }),
  Button: text({ marginLeft: 12, fontSize: 15, lineHeight: 21, fontWeight: '500', color: color.blue_500 }),
  Tip: text({ marginTop: 8, fontSize: 12, lineHeight: 16, fontWeight: 'normal', color: color.gray_700 }),
}))

/** The text field in the box. */
export const Styles = StyleSheet.create({
  input: { flex: 1, height: 56, padding: 0, backgroundColor: color.gray_100 },
})
