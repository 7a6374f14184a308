import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { color } from '@/components/theme/palette'

/** A dot just right of the label that it lies in. */
export const CornerDot = makeParts(() => ({
  Dot: view({
    position: 'absolute',
    top: -2,
    right: -11.5,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: color.red_600,
    pointerEvents: 'none',
  }),
}))
