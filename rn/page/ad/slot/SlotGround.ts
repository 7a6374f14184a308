import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** Under the cards whose colours are made for light pages. The next card follows at its distance. */
export const { SlotGround } = makeParts(() => ({
  SlotGround: view(
    { marginBottom: 12, borderRadius: 8, backgroundColor: color.gray_000 },
    { followsTheme: { backgroundColor: 'transparent' } },
  ),
}))
