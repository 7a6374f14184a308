import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** A strip that overhangs its parent on both sides. */
export const BleedStripStyles = makeParts(() => ({
  Wrap: view({ width: '109%', height: 62, marginLeft: '-5%' }),
}))
