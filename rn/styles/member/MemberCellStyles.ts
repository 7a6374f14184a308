import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, touchable, view } from '@/components/parts/Part'

/** Rows of a list, each with an icon, a title and a line below it. */
export const MemberCellStyles = makeParts((tokens, isDark) => ({
  Main: view({ paddingVertical: 8 }),
  FlexRow: view({ flexDirection: 'row', alignItems: 'center' }),
  CellWrapper: touchable({ marginHorizontal: 16 }),
  Cell: view({ flexDirection: 'row', alignItems: 'center', height: 72 }),
  Line: view({
    height: 1,
    backgroundColor: isDark ? tokens['common-border'] : '#eeeff7',
    transform: [{ scaleY: 0.5 }],
  }),
  CellIcon: netImage({ width: 28, height: 28 }),
  Left: view({ flexShrink: 0, marginRight: 8 }),
  Center: view({ flex: 1 }),
  Title: text({ fontSize: 16, lineHeight: 24, color: isDark ? tokens['common-primary'] : '#333333' }),
  Desc: text({ fontSize: 12, lineHeight: 18, color: isDark ? tokens['common-secondary'] : '#6e727a' }),
}))
