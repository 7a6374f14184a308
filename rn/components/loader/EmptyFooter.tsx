import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { calcPaddingBottom } from '@/components/scale/design750'

const { Room } = makeParts(() => ({ Room: view({ height: calcPaddingBottom() }) }))

/** Free room after the last row, for lists whose last row says nothing. */
export const EmptyFooter = () => <Room />
