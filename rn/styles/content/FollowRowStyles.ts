import { StyleSheet } from 'react-native'
import { color } from '@/components/theme/palette'

/** A white card in one row: an icon, what it is, and a button to follow it. */
export const FollowRowStyles = StyleSheet.create({
  outWrapper: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 15,
    borderRadius: 8,
    backgroundColor: color.gray_000,
  },
  icon: { marginRight: 12 },
  rightWrapper: { flex: 1 },
  followBtn: { marginLeft: 4 },
})
