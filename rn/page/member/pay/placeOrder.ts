import { getBalance, type Order } from '@/page/member/pay/payRequests'
import { spendFrom } from '@/page/member/pay/spendFrom'

/** Orders something. The balance has paid for it by the time that the order answers. */
export const placeOrder = (key: string, pay_type: string | undefined, place: () => Promise<Order>): Promise<Order> =>
  pay_type === 'balance' ? spendFrom(getBalance, key, place, { pay_type }) : place()
