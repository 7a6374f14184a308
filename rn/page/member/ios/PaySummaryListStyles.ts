import { makeParts } from '@/components/parts/makeParts'
import { netImage, text, view } from '@/components/parts/Part'

/** What is paid and how, a row each. */
export const PaySummaryListStyles = makeParts(tokens => ({
  List: view({ backgroundColor: tokens['bg-card'] }),
  ListItem: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 }),
  ListItemTitle: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  ListItemDesc: view({ flexShrink: 1, flexDirection: 'row', alignItems: 'center', marginLeft: 16 }),
  ListItemDescText: text(
    { flexShrink: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: tokens['common-secondary'] },
    { bold: { fontWeight: 'bold', color: tokens['common-primary'] } },
  ),
  ListItemArrow: netImage({ width: 12, height: 12, marginLeft: 4 }),
}))
