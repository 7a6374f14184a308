import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'
import { color } from '@/components/theme/palette'

/** The name of a tab. */
export const TabTextStyles = makeParts(() => ({
  TabText: text(
    { fontSize: vwv(32), fontWeight: '400', color: color.gray_700 },
    { active: { fontWeight: '500', color: color.gray_900 } },
  ),
}))
