import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { calcPaddingBottom, scaleSize } from '@/components/scale/design750'

/** A page with a bar fixed at its bottom, and the room that its content leaves for it. */
export const BottomBarPageParts = makeParts((tokens, isDark) => ({
  Wrap: view({ flex: 1, backgroundColor: isDark ? tokens['bg-page'] : '#f3f6f7' }),
  BottomHeight: view({ height: scaleSize(104) + scaleSize(30) + calcPaddingBottom() }),
}))
