/*
 * Supplies the plain style entries for a bar of schools. The entries that end in `Select` hold
 * colours alone, so they go after their base entry in a style array and leave the layout as it is.
 */
import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/**
 * `as const` keeps 'row' a literal type; widened to string, it would not fit `flexDirection` once
 * spread into the sheet.
 */
const bar = {
  flexDirection: 'row',
  paddingHorizontal: 16,
  backgroundColor: '#4B83F7',
} as const
/**
 * Shared by both sizes; the corner grows with the side, as 6 / 32 and 7.5 / 40 are both 0.1875.
 */
const icon = { overflow: 'hidden', marginRight: 8 } as const

/** A blue bar of schools, each with its alumni, one of them selected; compact, and large in the keys that end in 2. */
const SchoolSwitcherStyles = StyleSheet.create({
  wrapper: { ...bar, paddingTop: 8 },
  wrapper2: { ...bar, paddingTop: 12 },
  itemWrapper: { alignItems: 'center', marginRight: 8, paddingBottom: 12 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: 'rgba(255, 255, 255, 0.15)',
  },
  itemSelect: { backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  right: { flexShrink: 1 },
  icon: { ...icon, width: 32, height: 32, borderRadius: 6 },
  icon2: { ...icon, width: 40, height: 40, borderRadius: 7.5 },
  name: { fontSize: 14, lineHeight: 20, color: color.gray_000 },
  nameMaxWidth: { maxWidth: 130 },
  name2: { fontSize: 16, lineHeight: 22, color: color.gray_000 },
  nameSelect: { color: color.gray_900 },
  alumniNum: { fontSize: 12, lineHeight: 17, color: 'rgba(255, 255, 255, 0.4)' },
  alumniNumSelect: { color: 'rgb(131, 139, 162)' },
  triangle: { position: 'absolute', bottom: 0, width: 22, height: 6 },
})

export default SchoolSwitcherStyles
