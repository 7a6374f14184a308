import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** Takes the room that its parent gives. */
export const FlexContainerStyles = makeParts(() => ({ container: view({ flex: 1 }) }))
