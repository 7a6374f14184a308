import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

/** What a card of the friend feed tells, above what others say to it. */
export const { CardBody } = makeParts(() => ({ CardBody: view({ gap: 10 }) }))
