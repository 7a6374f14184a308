/*
 * Takes orders for memberships and for packs of rights. Each route finds the goods among the
 * world's offers, works out the cost there and hands both to answerOrder, which records the order
 * and, for a balance payment, settles it at once. For other ways of paying the client gets what it
 * needs to go on, and asks get_memdeal_data for the state of the order.
 */
import { type Context, Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { offersFor } from '../../world/memberCards'
import { packsOnSale } from '../../world/memberOffers'
import { addOrder, askForOrder, balanceConfirms, payOrder, purseOf } from '../../world/memberOrders'
import type { ApiEnv } from '../ApiEnv'
import { ApiError, ok } from '../reply'
import { coupons } from './sale'

export const orders = new Hono<ApiEnv>().basePath('/web/bizmember')

/** What is to be done, by the way in which the member wants to pay. */
const payTypes: Partial<Record<string, string>> = {
  wxpay: 'wx_app',
  wxpaysign: 'wx_app_sign',
  wx_app_renewal_sign: 'wx_app_renewal_sign',
  alipay: 'ali_app',
  alipaysign: 'ali_app_sign_pay',
  balance: 'balance',
}

/**
 * A membership brings mem_id and a pack brings equity_type; cnt counts whatever is sold.
 */
interface Wanted {
  title: string
  cost: number
  cnt: number
  mem_id?: number
  equity_type?: string
}

/**
 * Title and cost are only for the payment; what remains in goods is stored with the order.
 */
function answerOrder(c: Context<ApiEnv>, { title, cost, ...goods }: Wanted) {
  const { world, member, params } = c.var
  // A way of paying that is not in the table leaves pay_type undefined, and the order is still
  // made.
  const pay_type = payTypes[params.pay_type ?? '']
  const order = addOrder(world, { member: member.id, ...goods })
  if (pay_type === 'balance') {
    const purse = purseOf(world, member.id)
    // A purse holding exactly the cost is enough, so the balance can reach zero but not go below
    // it.
    if (purse.yuan < cost) throw new ApiError(30071, '余额不足')
    purse.yuan -= cost
    payOrder(world, order, balanceConfirms[member.id])
  }
  const address = `${AppConfig.node}pay/wechat?order=${order}`
  // Signing by wxpaysign takes a bare address; the other ways get an object with order, subject
  // and amount.
  const pay_info = pay_type === 'wx_app_sign' ? address : { order, subject: title, amount: cost }
  return ok(c, { pay_type, pay_info, uh_memdeal_id: order })
}

/**
 * Missing, false and "0" all count as 0, and true equals "1". So an offer without is_auto_renew
 * matches a request that leaves it out. Text that is no number becomes NaN and matches nothing.
 */
const isSame = (one: unknown, other: unknown) => Number(one ?? 0) === Number(other ?? 0)

orders.get('/pay/api/to_pay', c => {
  const { world, member, params } = c.var
  const offer = offersFor(world, member.id)[params.mem_id ?? '']?.find(
    offer =>
      isSame(offer.cnt, params.cnt) &&
      isSame(offer.is_auto_renew, params.is_auto_renew) &&
      isSame(offer.is_student_offer, params.is_student_offer) &&
      !offer.is_fly_wheel_activity,
  )
  if (!offer) throw new ApiError(30070, '这个套餐已下架')
  const discount = coupons.find(({ id }) => id === params.coupon_id)?.discount ?? 0
  // The renewal price applies only if the offer has one that is not zero; otherwise the plain cost
  // stands.
  const price = (offer.is_auto_renew && offer.cost_ar) || offer.cost
  // A coupon of 20 on a price of 18 would give -2, which becomes 0. Rounding to hundredths removes
  // the tails of decimal subtraction.
  const cost = Math.max(0, Math.round((price - discount) * 100) / 100)
  return answerOrder(c, { title: offer.title, cost, cnt: offer.cnt, mem_id: offer.mem_id })
})

orders.get('/pay/api/package_pre_pay', c => {
  const { equity_type = '', equity_cnt } = c.var.params
  const packs: readonly Wanted[] = packsOnSale[equity_type as keyof typeof packsOnSale] ?? []
  // A pack is sold only in the sizes on the list; an unknown equity_type gives an empty list and
  // ends in the same error.
  const pack = packs.find(({ cnt }) => cnt === Number(equity_cnt))
  if (!pack) throw new ApiError(30070, '这个权益包已下架')
  return answerOrder(c, { title: pack.title, cost: pack.cost, cnt: pack.cnt, equity_type })
})

orders.get('/pay/api/get_memdeal_data', c =>
  ok(c, { memdeal: { st: askForOrder(c.var.world, c.var.params.memdeal_id) } }),
)
