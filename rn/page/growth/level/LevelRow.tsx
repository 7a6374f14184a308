import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** Its content stands on one line. */
export const { LevelRow } = makeParts(() => ({ LevelRow: view({ flexDirection: 'row', alignItems: 'center' }) }))
