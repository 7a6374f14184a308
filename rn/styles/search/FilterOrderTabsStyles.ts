import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { deviceW } from '@/components/scale/base375'
import { scaleSize } from '@/components/scale/design750'

/** Tabs of a list in a strip, with a choice of order beside them or in their room. */
export const FilterOrderTabsStyles = makeParts((tokens, isDark) => ({
  TabWrap: view({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: scaleSize(24),
    padding: 12,
    borderTopLeftRadius: scaleSize(16),
    borderTopRightRadius: scaleSize(16),
    backgroundColor: tokens['bg-card'],
  }),
  TabContent: view(
    { flexDirection: 'row', overflow: 'hidden', maxWidth: deviceW - 88 },
    { fullWidth: { maxWidth: deviceW - 48 } },
  ),
  TabItem: touchable(
    {
      justifyContent: 'center',
      height: 28,
      marginRight: 8,
      paddingHorizontal: 12,
      borderRadius: 14,
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f6fc',
    },
    { active: { backgroundColor: isDark ? tokens['tag-selected-bg'] : '#e3eeff' } },
  ),
  TabText: text(
    { fontSize: 12, color: tokens['common-primary'] },
    { active: { color: isDark ? tokens['common-blue'] : '#0052FF' } },
  ),
  OrderOptions: touchable({ flexDirection: 'row', alignItems: 'center', height: 28 }),
  FilterText: text({ fontSize: 12, color: tokens['common-primary'] }),
}))
