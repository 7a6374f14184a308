import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A white block with room around what it holds. */
export const WhiteBlockStyles = makeParts(() => ({
  Wrap: view({ paddingTop: 15, paddingHorizontal: 20, paddingBottom: 16, backgroundColor: color.gray_000 }),
}))
