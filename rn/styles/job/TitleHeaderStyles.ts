import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { calcBarHeight } from '@/components/scale/design750'

const tall = calcBarHeight() + 44
const square = calcBarHeight() + 52

/** A picture in the corner behind the title bar. With `byBar` both go by the height of the status bar. */
export const TitleHeaderStyles = makeParts(() => ({
  Title: view({ position: 'absolute', top: 0, zIndex: 1, width: '100%' }),
  Top: view({ height: 92, padding: 6 }, { byBar: { height: tall } }),
  TopBg: image(
    { position: 'absolute', top: -15, right: -15, width: 100, height: 100 },
    { byBar: { width: square, height: square } },
  ),
}))
