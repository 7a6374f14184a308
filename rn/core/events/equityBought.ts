import { broadcastOf } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'

/** A pack of a single right was bought. */
export const equityBought = broadcastOf({ action: '@@BuyEquitySuccess', from: 'rn', packed: true, data: readRecord })
