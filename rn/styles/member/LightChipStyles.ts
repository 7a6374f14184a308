/*
 * Builds a row of small chips whose ground and words are tinted separately for the dark and light
 * themes. The ground and the text take variants of the same names, so a golden, selected or green
 * chip needs its flag on both parts. The row doesn't wrap, and it cuts off whatever runs past its
 * edge.
 */
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'
import { memberColor } from '@/styles/member/memberColor'

/** What is special, in one line of chips: grey, golden, or green before all. */
export const LightChipStyles = makeParts((tokens, isDark) => {
  // Shared by is_gold and is_selected, whose chips therefore differ only in their ground.
  const gold = { color: isDark ? memberColor.champagne : '#ad6500' }
  return {
    Main: view({ flexDirection: 'row', gap: scaleSize(12), overflow: 'hidden' }),
    LightItem: view(
      {
        paddingHorizontal: scaleSize(12),
        borderRadius: 4,
        backgroundColor: isDark ? tokens['tag-gray-bg'] : '#f4f5fa',
      },
      {
        is_gold: { backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#fcf6ed' },
        is_selected: { backgroundColor: isDark ? 'rgba(247, 227, 198, 0.2)' : 'rgba(247, 227, 198, 0.4)' },
        is_green: { backgroundColor: isDark ? 'rgba(0, 173, 104, 0.16)' : '#edfcf6' },
      },
    ),
    LightItemText: text(
      { fontSize: scaleSize(22), lineHeight: scaleSize(36), color: isDark ? tokens['common-secondary'] : '#6e727a' },
      { is_gold: gold, is_selected: gold, is_green: { color: '#00ad68' } },
    ),
  }
})
