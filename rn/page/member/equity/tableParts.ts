/*
 * Holds the parts from which the recruiters' table is built: the frame, lines of items a third
 * wide, their texts and icons, and the summary.
 */
import { makeParts } from '@/components/parts/makeParts'
import { image, text, touchable, view } from '@/components/parts/Part'

/** A table of three equal columns. */
export const { TableContainer, TableLine, Item, ItemText, HeaderItemText, SummaryText, ItemIconWrap, ItemIcon } =
  makeParts((tokens, isDark) => {
    // The default for item and header texts. A cell with a `style` of its own lays its colour over
    // this one.
    const grey = isDark ? tokens['common-secondary'] : '#6e727a'
    // The icon measures 14, but its touchable is at least 40 high, which makes it easier to hit.
    // The summary gets its height from a `lineHeight` of 44 alone, so each further line of text
    // adds 44.
    return {
      TableContainer: view({ borderRadius: 8, overflow: 'hidden' }),
      TableLine: view({ flexDirection: 'row', justifyContent: 'space-between', width: '100%' }),
      Item: view({
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'center',
        width: '33.33%',
        minHeight: 40,
        paddingHorizontal: 4,
      }),
      ItemText: text({ fontSize: 14, lineHeight: 20, textAlign: 'center', color: grey }),
      HeaderItemText: text({ fontSize: 13, lineHeight: 18, textAlign: 'center', color: grey }),
      SummaryText: text({ paddingHorizontal: 8, fontSize: 14, lineHeight: 44, fontWeight: '500', textAlign: 'center' }),
      ItemIconWrap: touchable({ alignItems: 'center', justifyContent: 'center', minHeight: 40, paddingHorizontal: 4 }),
      ItemIcon: image({ width: 14, height: 14 }),
    }
  })
