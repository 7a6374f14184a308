import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { calcPaddingBottom, scaleSize } from '@/components/scale/design750'

/** Holds a button that sells. At the lower edge of the screen it keeps free of the phone's own bar. */
export const BuyBandStyles = makeParts(tokens => ({
  Main: view(
    { width: '100%', paddingBottom: scaleSize(30), backgroundColor: tokens['bg-card'] },
    { is_bottom: { paddingBottom: calcPaddingBottom() } },
  ),
}))
