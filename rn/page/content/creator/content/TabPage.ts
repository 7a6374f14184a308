import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** A tab of a creator's pages. */
export const { TabPage } = makeParts(() => ({ TabPage: view({ flex: 1 }) }))
