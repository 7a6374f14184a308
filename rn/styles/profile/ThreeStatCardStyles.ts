/*
 * Sizes a card with a header, three equal columns and a footer, nearly all through pt. The columns
 * share what the gaps leave: of 331 inside the padding, two gaps of 5 leave 107 for each. Styles
 * with a weight from boldStyle are getters, while the rest are plain objects made once at load.
 */
import { StyleSheet } from 'react-native'
import { pt } from '@/components/scale/base375'
import { boldStyle } from '@/components/scale/boldStyle'
import { color } from '@/components/theme/palette'

/** Three numbers side by side, each with its increase and a way on. The card's ground is the screen's. */
const ThreeStatCardStyles = StyleSheet.create({
  container: { marginHorizontal: pt(10), padding: pt(12), borderRadius: pt(8) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: pt(12) },
  // StyleSheet.create returns the object it was given, so this stays a getter and asks boldStyle
  // again at each read. Two reads give two equal but distinct objects.
  get headerTitle() {
    return { fontSize: pt(16), lineHeight: pt(22), fontWeight: boldStyle('600'), color: color.gray_900 }
  },
  content: { flexDirection: 'row', gap: pt(5) },
  statItem: { flex: 1, alignItems: 'center', paddingVertical: pt(12), borderRadius: pt(8) },
  leftItem: { backgroundColor: '#ECF5FF' },
  centerItem: { backgroundColor: '#F5F1FC' },
  rightItem: { backgroundColor: '#EBFBF6' },
  iconWrapper: { flexDirection: 'row', alignItems: 'center', marginBottom: pt(4) },
  itemIcon: { width: pt(15), height: pt(15), marginRight: pt(4) },
  statLabel: { fontSize: pt(13), color: color.gray_900 },
  statNumberRow: { flexDirection: 'row', alignItems: 'center', height: pt(24), marginBottom: pt(8) },
  // Its line height equals the height of statNumberRow, so the number fills the row exactly.
  get statNumber() {
    return { fontSize: pt(20), lineHeight: pt(24), fontWeight: boldStyle('700'), color: color.gray_900 }
  },
  statIncreaseWrap: {
    marginLeft: pt(4),
    paddingHorizontal: pt(4),
    borderRadius: pt(4),
    backgroundColor: 'rgba(255, 0, 31, 0.06)',
  },
  statIncreaseText: { fontSize: pt(10), fontWeight: '400', color: color.red_600 },
  actionButton: {
    marginBottom: pt(-2),
    paddingHorizontal: pt(14),
    paddingVertical: pt(6),
    borderRadius: pt(14),
    backgroundColor: color.gray_000,
  },
  // With no line height set, the button's height follows the font's own line plus 6 of padding
  // above and below.
  get actionButtonText() {
    return { fontSize: pt(12), fontWeight: boldStyle('600'), color: color.gray_900 }
  },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginTop: pt(12) },
  footerText: { fontSize: pt(14), lineHeight: pt(20), fontWeight: '400', color: color.gray_700 },
})

/**
 * Both names lead to the same object.
 */
export { ThreeStatCardStyles, ThreeStatCardStyles as styles }
