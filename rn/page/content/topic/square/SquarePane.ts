import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** A tab of the square. A button floats over its list. */
export const { SquarePane } = makeParts(() => ({ SquarePane: view({ flex: 1 }) }))

/** The margins of a list. */
export const besideEdges = { marginHorizontal: 12 }
