import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'

/** Four filters in a row, and the sections of what they open. */
export const FilterSectionStyles = makeParts((tokens, isDark) => ({
  TabWrap: touchable({ alignItems: 'center', width: '25%' }),
  TextWrap: view({ flexDirection: 'row', alignItems: 'center', paddingBottom: isIOS() ? 16 : 10 }),
  ScrollOptionsWrap: scrollView({ flex: 1, paddingHorizontal: 16 }),
  ScrollOptionTitleWrapper: view({ flexDirection: 'row', alignItems: 'center', height: 15, marginBottom: 12 }),
  ScrollOptionTitle: text({ fontSize: 14, color: tokens['common-primary'] }),
  ActiveTitle: text({ fontSize: 14, color: isDark ? tokens['common-blue'] : '#0052ff' }),
}))
