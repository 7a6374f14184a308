import { broadcastOf } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'

/** A membership was paid for. Most senders tell no more than that. */
export const membershipBought = broadcastOf({ action: 'buy_vip_success', from: 'rn', packed: true, data: readRecord })
