import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** The words of a dialog. */
export const DialogTextStyles = makeParts(() => ({
  Container: view({ flexDirection: 'row' }),
  MaskView: view({ ...StyleSheet.absoluteFill, flexDirection: 'row' }),
  TitleText: text({
    marginTop: 23,
    textAlign: 'center',
    fontSize: 18,
    lineHeight: 23,
    fontWeight: 'bold',
    color: color.gray_900,
  }),
  ContentText: text({
    paddingTop: 12,
    paddingHorizontal: 32,
    paddingBottom: 24,
    textAlign: 'center',
    fontSize: 15,
    lineHeight: 23,
    fontWeight: '400',
    color: color.gray_600,
  }),
}))
