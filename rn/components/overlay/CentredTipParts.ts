/*
 * Holds the parts that centre a short text in the room there is, with a fixed grey when not dark.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'

export const CentredTipParts = makeParts((tokens, isDark) => ({
  Content: view({ flex: 1, alignItems: 'center', justifyContent: 'center' }),
  Tips: text({ fontSize: 16, lineHeight: 18, color: isDark ? tokens['common-primary'] : '#333333' }),
}))
