/*
 * Supplies the parts of a friend management cell. The outer row holds a touchable column, with the
 * count above the name, and a thin line at its end. The count line has a fixed height of 24, so
 * the marks beside the number do not change the height of the cell.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/**
 * A radius of half the width makes it round.
 */
const redDot = { width: 6, height: 6, borderRadius: 3 }

export const manageParts = makeParts((tokens, isDark) => {
  const small = { fontSize: 11, lineHeight: 15 }
  // The bottom margin of 10 lifts the dots beside the number: in a centred line of 24, a dot of 6
  // starts 4 from the top instead of 9.
  return {
    ManageView: view({ flex: 1, flexDirection: 'row', alignItems: 'center' }),
    ManageItem: touchable({ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 4, height: 64 }),
    ManageCountViewImprove: view({ flexDirection: 'row', alignItems: 'center', height: 24 }),
    ManageCount: text({ fontSize: 18, fontWeight: '600', lineHeight: 24, color: tokens['common-primary'] }),
    newCountView: view({ marginLeft: 2 }),
    ManageNewCount: text({ ...small, color: tokens['common-red'] }),
    ManageCountRedDot: view({ ...redDot, marginLeft: 2, marginBottom: 10, backgroundColor: tokens['common-red'] }),
    ManageSmallCount: text({ ...small, marginLeft: 2, color: tokens['common-secondary'] }),
    ManageSmallCountRed: view({ ...redDot, marginLeft: 2, marginBottom: 10, backgroundColor: tokens['common-red'] }),
    ManageName: view({ flexDirection: 'row', alignItems: 'center', maxWidth: '100%' }),
    ItemPingFangName: text({
      flexShrink: 1,
      fontFamily: 'PingFangSC-Regular',
      fontSize: 12,
      lineHeight: 17,
      color: tokens['common-secondary'],
    }),
    ItemTagDescView: view({ paddingHorizontal: 4, borderRadius: 2, backgroundColor: isDark ? '#3A2A16' : '#FFF3E0' }),
    ItemTagDesc: text({ fontSize: 10, lineHeight: 15, color: isDark ? '#FF9F45' : '#B34700' }),
    GapLine: view({ width: 1, height: 24, backgroundColor: tokens['common-border'] }),
  }
})
