import { broadcastOf, hearAll } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'

const bought = broadcastOf({ action: 'buy_vip_success', from: 'rn', packed: true, data: readRecord })
/** The phone's shop has sold one, maybe for a web page. */
const soldInShop = broadcastOf({ action: 'member_iap_complete', data: readRecord })

/** A membership was paid for. Most senders tell no more than that. */
export const membershipBought: typeof bought = {
  ...bought,
  hear: handler => hearAll(bought.hear(handler), soldInShop.hear(handler)),
}
