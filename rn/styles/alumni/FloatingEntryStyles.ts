import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'

/** A button that floats over the lower right corner of a page. */
export const FloatingEntryStyles = makeParts(() => ({
  Container: touchable({
    position: 'absolute',
    bottom: 119,
    right: 6,
    width: 70,
    height: 76,
    zIndex: 10,
  }),
  Icon: image({ width: 70, height: 76 }),
}))
