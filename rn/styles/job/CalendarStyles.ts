import { StyleSheet } from 'react-native'
import { vw375 } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

const row = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 16,
} as const
const letters = { fontFamily: 'PingFang SC', fontWeight: '400', color: color.gray_900 } as const

/** Days under the names of their weekdays. The texts of all three rows take `font`. */
const CalendarStyles = StyleSheet.create({
  header: { ...row, height: 64, marginTop: -16 },
  content: { height: 220 },
  week: row,
  // The gap keeps an eighth day out of the week. Empty cells fill up the last one.
  date: { ...row, flexWrap: 'wrap', columnGap: vw375(6) },
  dateItem: { alignItems: 'center', justifyContent: 'center', width: vw375(41), height: 48, marginBottom: 4 },
  selectDateItem: { borderRadius: 8, backgroundColor: '#1963FF' },
  smallFont: { ...letters, fontSize: 10, lineHeight: 14 },
  font: { ...letters, fontSize: 14, lineHeight: 20 },
  mediumFont: { ...letters, fontSize: 16, lineHeight: 22 },
  dateItemBottomText: { position: 'absolute', bottom: 0 },
  disableDateItemText: { color: color.gray_400 },
  workDateItemText: { color: '#3375FF' },
  selectDateItemText: { fontWeight: '500', color: color.gray_000 },
})

export { CalendarStyles, CalendarStyles as styles }
