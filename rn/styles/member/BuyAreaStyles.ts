import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { scaleSize } from '@/components/scale/design750'

/** The place of a button that sells, with a bubble at its upper edge. */
export const BuyAreaStyles = makeParts(tokens => ({
  Container: view({ borderRadius: scaleSize(24), backgroundColor: tokens['bg-card'] }),
  BuyBtnContainer: view({ justifyContent: 'center', width: '100%', height: scaleSize(188), paddingHorizontal: 16 }),
  CountdownContainer: view({ position: 'absolute', top: -scaleSize(10), right: scaleSize(40) }),
}))
