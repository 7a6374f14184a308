/*
 * Makes the parts of a stack of touchable entries, each with two centred lines in one colour; the
 * entry marked isFirst takes a top margin of 16 where the others have 8.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'

/** Entries of two lines each, in the brown of memberships. */
export const TwoLineEntryStyles = makeParts((_tokens, isDark) => {
  // Both texts take their colour from here, so the two lines change together between dark and
  // light.
  const color = isDark ? '#EDCD9F' : '#73430e'
  return {
    Container: touchable({ marginTop: 8 }, { isFirst: { marginTop: 16 } }),
    Body: view({ alignItems: 'center', justifyContent: 'center', height: 64 }),
    LineWrapper: view({ flexDirection: 'row', alignItems: 'center' }),
    Line1Text: text({ fontSize: 16, lineHeight: 22, fontWeight: '500', color }),
    Line2Text: text({ fontSize: 12, lineHeight: 18, color }),
  }
})
