/*
 * Tells what memberships, rights and instalments cost, and what a member has to pay with. The
 * prices come from the world's offers, narrowed for the member by offersFor. The coupons here are
 * also used by the orders, so a discount shown by this code is the one taken off when paying.
 */
import dayjs from 'dayjs'
import { Hono } from 'hono'
import { coinsOf } from '../../world/coinOrders'
import { offersFor } from '../../world/memberCards'
import { defaultOffers, equityPacks, equityTitles, instalments, popupPack } from '../../world/memberOffers'
import { purseOf } from '../../world/memberOrders'
import { memberships } from '../../world/memberships'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What memberships and rights cost. */
export const sale = new Hono<ApiEnv>().basePath('/web/bizmember')

// The trial matches whoever has no membership or a mem_st of 0. Both platforms get the same
// default selection.
sale.get('/api/pay_h5_info', c => {
  const { world, member } = c.var
  return ok(c, {
    offerInfo: {
      offer_list: offersFor(world, member.id),
      offer_default_index: defaultOffers,
      offer_default_index_ios: defaultOffers,
    },
    tryInfo: { match: Number(!memberships(world).get(member.id)?.mem_st), cost: 3, days: 7 },
    balance: purseOf(world, member.id).yuan,
    oneMonthPrice: 98,
    variables: { default_wechat_pay: '0', KT_33017_wx_pay_move_down: '0' },
  })
})

sale.get('/api/balance', c => ok(c, { balance: purseOf(c.var.world, c.var.member.id).yuan }))
// Coins are a separate balance from the yuan in the purse above.
sale.get('/pay/api/get_kelcoin_balance', c => ok(c, { balance: coinsOf(c.var.world, c.var.member.id) }))

sale.get('/vip_center/api/get_equity_offer_list', c => ok(c, { equity_list: equityPacks, title_dict: equityTitles }))

/** Nobody is offered a right at once, unless the address of the page says so. */
sale.get('/vip_center/api/get_vip_center_popup', c => {
  if (c.var.params.fr !== 'popup') return ok(c, { show_popup: 0 })
  const { equity_type, cost, cnt, product_id } = popupPack
  // The time is counted from this request, so each opening of the popup starts a new ten minutes.
  const expire_time = dayjs().add(10, 'minute').format('YYYY-MM-DD HH:mm:ss')
  return ok(c, {
    show_popup: 1,
    payment: { equity_type, cost, cnt, product_id_google: product_id, product_id_ios: product_id },
    equity_info: { unit: '次极速联系', description: '限时优惠', discount_tag: '5折', current_price: 19.8, expire_time },
  })
})

export const reductions = new Hono<ApiEnv>().basePath('/open')

/** One of them takes off more than a month of the cheapest kind costs. */
export const coupons = [
  { id: 'c5', title: '新人立减', discount: 5 },
  { id: 'c20', title: '生日礼券', discount: 20 },
]

// An auto_renew that is a number other than zero hides the coupons; zero or a missing value shows
// them.
reductions.get('/talent/v3/uh/coupon_list', c => ok(c, { coupons: Number(c.var.params.auto_renew) ? [] : coupons }))

reductions.get('/member/uh/get_hb_fq_list', c => {
  const { world, member, params } = c.var
  const { mem_id = '', cnt, coupon_id } = params
  // The offer must have the right count and also allow instalments, so a plan of the same length
  // without hb_fq_list is passed over.
  const offer = offersFor(world, member.id)[mem_id]?.find(offer => offer.cnt === Number(cnt) && offer.hb_fq_list)
  const discount = coupons.find(({ id }) => id === coupon_id)?.discount ?? 0
  // The discount comes off before the split, so the instalments cover the reduced sum: with c5, a
  // cost of 98 is split as 93. An unknown coupon takes off nothing, and without a fitting offer
  // the list is empty.
  return ok(c, { hb_fq_list: offer ? instalments(offer.cost - discount) : [] })
})
