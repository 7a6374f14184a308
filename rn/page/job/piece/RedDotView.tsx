import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** Something is new there. */
export const { RedDotView } = makeParts(() => ({
  RedDotView: view({ width: 8, height: 8, borderRadius: 4, backgroundColor: '#FF4D3C' }),
}))
