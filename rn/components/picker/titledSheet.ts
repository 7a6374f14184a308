import { scrollView, text, view } from '@/components/parts/Part'
import type { ThemeTokens } from '@/core/theme/Theme'

/** What the filter sheets have in common: sections under titles that may end in the current value. */
export const titledSheet = (tokens: ThemeTokens, lineHeight: number) => ({
  ScrollOptionsWrap: scrollView({ padding: 16 }),
  ScrollOptionTitleWrapper: view({ flexDirection: 'row', alignItems: 'center', height: lineHeight, marginBottom: 12 }),
  ScrollOptionTitle: text({ fontSize: 14, lineHeight, color: tokens['common-primary'] }),
  ActiveTitle: text({ color: tokens['common-blue'] }),
})
