/*
 * Styles words as tabs; `select` goes after `item` and changes weight and colour alone, so a tab
 * stays 11 + 22 + 11 = 44 high.
 */
import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/** A row of tabs that are words alone. */
const TextTabRowStyles = StyleSheet.create({
  wrapper: { flexDirection: 'row', gap: 20, paddingHorizontal: 16, backgroundColor: color.gray_100 },
  item: { paddingVertical: 11, fontSize: 15, lineHeight: 22, color: color.gray_700 },
  select: { fontWeight: 'bold', color: color.gray_900 },
})

export default TextTabRowStyles
