import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A form that overlaps the picture above it, which bears the page's title. */
export const RaisedFormStyles = makeParts(() => ({
  FormArea: view({
    top: -36,
    marginHorizontal: 12,
    padding: 16,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  }),
  SplitLine: view({ height: StyleSheet.hairlineWidth, marginVertical: 16, backgroundColor: color.gray_200 }),
  TitleArea: view({ position: 'absolute', left: 26 }),
  Title: text({ fontSize: 21, lineHeight: 30, fontWeight: '500', color: color.gray_900 }),
  SubTitle: text({ marginTop: 4, fontSize: 13, lineHeight: 18, fontWeight: 'normal', color: '#383a4c' }),
}))
