import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { calcBarHeight, scaleSize } from '@/components/scale/design750'

/** A dark band behind the status bar, at the head of a page. */
export const HeaderBandStyles = makeParts(() => ({
  Main: view({ width: '100%', paddingTop: calcBarHeight(), paddingBottom: scaleSize(48), backgroundColor: '#07105e' }),
}))
