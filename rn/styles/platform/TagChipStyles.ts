import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** Pills in a row, one of them chosen, with a little room at both ends. */
export const TagChipStyles = makeParts(() => ({
  Padding: view({ width: vwv(16), height: '100%' }),
  TagText: text(
    {
      height: vwv(56),
      marginHorizontal: vwv(8),
      paddingHorizontal: vwv(32),
      borderRadius: vwv(30),
      overflow: 'hidden',
      fontSize: vwv(24),
      lineHeight: vwv(56),
      textAlign: 'center',
      color: color.gray_900,
      backgroundColor: '#D1D3DE3D',
    },
    { active: { color: color.blue_500, backgroundColor: '#E6EEFF' } },
  ),
}))
