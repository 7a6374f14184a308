import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'

/** A row of small filter buttons. */
export const FilterRowParts = makeParts((tokens, isDark) => ({
  FiltersRow: view({
    flexDirection: 'row',
    alignItems: 'center',
    height: px2dpBy393(40),
    marginLeft: px2dpBy393(15),
    backgroundColor: tokens['bg-card'],
  }),
  FilterButton: touchable({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: px2dpBy393(24),
    marginRight: px2dpBy393(8),
    paddingHorizontal: px2dpBy393(10),
    borderRadius: px2dpBy393(16),
    backgroundColor: tokens['tag-gray-bg'],
  }),
  FilterText: text(
    { fontSize: px2dpBy393(12), color: tokens['common-secondary'] },
    { active: { color: isDark ? tokens['common-blue'] : '#1963FF' } },
  ),
}))
