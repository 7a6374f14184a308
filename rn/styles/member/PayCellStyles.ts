import { makeParts } from '@/components/parts/makeParts'
import { touchable, view } from '@/components/parts/Part'

/** A row of something to pay for. */
export const PayCellStyles = makeParts(() => ({
  Container: touchable({ width: '100%', paddingVertical: 8 }, { isFirst: { paddingTop: 16 } }),
  Body: view({ flexDirection: 'row', alignItems: 'center', width: '100%', borderRadius: 8 }),
}))
