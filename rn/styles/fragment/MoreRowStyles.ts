import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/** A short list that ends with a way to the rest. */
export const MoreRowStyles = StyleSheet.create({
  container: { paddingHorizontal: 16 },
  moreBtn: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2, height: 45 },
  moreText: { fontSize: 13, color: color.gray_700 },
  moreIcon: { width: 12, height: 12 },
})
