import { makeParts } from '@/components/parts/makeParts'
import { netImage, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

/** Parts laid over the whole screen, by its height. */
export const FullScreenLayerStyles = makeParts(() => ({
  Title: netImage({ position: 'absolute', top: '20%', alignSelf: 'center', width: vwv(520), height: vwv(96) }),
  Main: view({ position: 'absolute', top: '40%', left: 0, right: 0, alignItems: 'center' }),
  Time: netImage({ position: 'absolute', top: '50%', alignSelf: 'center', width: vwv(420), height: vwv(64) }),
  FooterBg: netImage({ position: 'absolute', right: 0, bottom: 0, left: 0, height: vwv(560) }),
}))
