import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { number } from '@/core/record/values'

/** The member has more or fewer coins. Who does not say how many leaves it to the pages to ask. */
export const kelcoinChanged = broadcastOf({ action: 'kelcoin_changed', data: record({ balance: number }) })
