import { makeParts } from '@/components/parts/makeParts'
import { image, view } from '@/components/parts/Part'
import { vwv } from '@/components/scale/design750'

/** A row led by a small picture. */
export const DirectRowStyles = makeParts(() => ({
  Main: view({ flex: 1, flexDirection: 'row', alignItems: 'center' }),
  DirectImg: image({ width: vwv(70), height: vwv(56), marginRight: vwv(16) }),
}))
