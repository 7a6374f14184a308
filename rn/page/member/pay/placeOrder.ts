import { paymentFailure } from '@/page/member/pay/nativePayAction'
import { getBalance, type Order } from '@/page/member/pay/payRequests'
import { spendFrom } from '@/page/member/pay/spendFrom'

/** Orders something. The balance has paid for it by the time that the order answers. */
export function placeOrder(key: string, pay_type: string | undefined, place: () => Promise<Order>): Promise<Order> {
  if (pay_type !== 'balance') return place()
  const spend = async () => {
    const order = await place()
    // Some orders answer a failure with an empty record.
    if (!order.pay_type) throw paymentFailure()
    return order
  }
  return spendFrom(getBalance, key, spend, { pay_type })
}
