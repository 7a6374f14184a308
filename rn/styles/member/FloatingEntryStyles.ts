import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable, view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** An entry at the right edge, under a layer that dims all else. */
export const FloatingEntryStyles = makeParts(() => ({
  Main: view({ position: 'absolute', inset: 0, zIndex: 12, backgroundColor: 'rgba(51, 51, 51, 0.8)' }),
  EntryWrap: touchable({ position: 'absolute', right: 0, bottom: scaleSize(200), zIndex: 11 }),
  Entry: netImage({ width: scaleSize(152), height: scaleSize(130) }),
}))
