import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { openSchema } from '@/core/navigation/openSchema'
import { IAPAction } from '@/page/member/pay/IAPAction'
import { BroadcastEvent } from '@/page/member/pay/model/payTypes'

interface Product {
  product_id?: string
  react_id?: string
  fr?: string
}

const settling = 500

/** Heard as `membershipBought`. The shop tells no more than that it is sold: this one has no data. */
const boughtInShop = broadcastOf<undefined>({ action: BroadcastEvent.BuyVipSuccess_Old, from: 'rn' })

/**
 * Buys a membership in the phone's shop, which confirms it by itself: every page hears it, and the member centre opens.
 * Rejects with a `PaymentFailure` where nobody has paid.
 */
export async function iosPayAction({ product_id = '', react_id = '', fr = '' }: Product) {
  const answer = await IAPAction(product_id)
  boughtInShop.send(undefined)
  openSchema(react_id, `${AppConfig.node}uh_memlist?fr=${fr}`)
  return new Promise<typeof answer>(resolve => setTimeout(() => resolve(answer), settling))
}
