/*
 * Sets its children side by side, centred across the row.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'

export const { OneLine } = makeParts(() => ({ OneLine: view({ flexDirection: 'row', alignItems: 'center' }) }))
