import { broadcastOf } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'

/** More unlocks of visitors or of people were bought. */
export const visitEquityBought = broadcastOf({
  action: '@@BuyVisitEquitySuccess',
  from: 'rn',
  packed: true,
  data: readRecord,
})
