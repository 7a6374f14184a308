import { makeParts } from '@/components/parts/makeParts'
import { scrollRow, text, touchable, view } from '@/components/parts/Part'

/** Instalments to choose from, side by side. */
export const HuabeiPlanStyles = makeParts((tokens, isDark) => ({
  HuaBeiSelectGroupStyle: scrollRow({ flexGrow: 0 }),
  HuaBeiSelectItemGroupStyle: view({ flexDirection: 'row', gap: 8 }),
  HuaBeiSelectItemStyle: touchable(
    {
      paddingVertical: 8,
      paddingHorizontal: 12,
      borderRadius: 6,
      // None can be seen; but the chosen one would be larger.
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FCF8F1',
    },
    { chosen: { borderColor: '#e2bb7c', backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#fef7ee' } },
  ),
  HuaBeiSelectItemTitleStyle: text(
    { fontFamily: 'DIN-Medium', fontSize: 16, lineHeight: 20, fontWeight: '600', color: tokens['common-primary'] },
    { unit: { fontSize: 12 } },
  ),
  HuaBeiSelectItemDescStyle: text({ fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] }),
}))
