import { mapValues } from 'es-toolkit'
import { AppConfig } from '@/core/config/AppConfig'
import { isIOS } from '@/core/device/isIOS'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, mapOf, number, text } from '@/core/record/values'
import { HOST } from '@/core/request/HOST'
import { kel_get } from '@/core/request/kel_get'
import { coupon, type EquityItem, equityItem, huabeiPlan, offer } from '@/page/member/pay/model/Offer'
import { Api, serverPaths } from '@/page/member/pay/model/payTypes'
import { tryMember } from '@/page/member/tryMember'

const offerInfo = record({
  /** By the kind of membership. */
  offer_list: mapOf(listOf(offer)),
  offer_default_index: mapOf(number),
  offer_default_index_ios: mapOf(number),
})
export interface OfferInfo extends Shaped<typeof offerInfo> {}

const payInfo = record({
  offerInfo,
  tryInfo: tryMember,
  balance: number,
  oneMonthPrice: number,
  variables: mapOf(text),
})

export const getPayInfo = (params: object) => kel_get(Api.GetPayH5Info, params, HOST).then(readAs(payInfo))

export const equityOffers = record({ equity_list: mapOf(listOf(equityItem)), title_dict: mapOf(text) })
export interface EquityOffers extends Shaped<typeof equityOffers> {}

/** The packs of rights, by their kind. They are ordered without renewal, at the price of that. */
export const getEquityOffers = async (params: object) => {
  const { equity_list = {}, title_dict } = await kel_get(Api.GetEquityOfferList, params, HOST).then(
    readAs(equityOffers),
  )
  const once = (pack: EquityItem) => ({ ...pack, is_auto_renew: 0 })
  return { title_dict, equity_list: mapValues(equity_list, packs => packs.map(once)) }
}

const vipCenterPopup = record({
  /** 1 when the right that it holds is to be offered at once. */
  show_popup: number,
  payment: record({ equity_type: text, cost: number, cnt: number, product_id_ios: text, product_id_google: text }),
  equity_info: record({
    title: text,
    unit: text,
    description: text,
    discount_tag: text,
    current_price: number,
    /** When the price ends, as `parseDateTimeText` reads it. */
    expire_time: text,
  }),
})
export interface VipCenterPopup extends Shaped<typeof vipCenterPopup> {}

export const getVipCenterPopup = (params: object) =>
  kel_get(serverPaths.vipCenterPopup, params, HOST).then(readAs(vipCenterPopup))

const amount = record({ balance: number })

export const getBalance = () => kel_get(Api.Balance, undefined, HOST).then(readAs(amount))

/** The coins. It never fails: then there is no balance. */
export const getKelcoinBalance = () =>
  kel_get(Api.KelCoinBalance, undefined, HOST).then(readAs(amount), (): Shaped<typeof amount> => ({}))

export const getCouponList = (params: object) =>
  kel_get(Api.CouponList, params, AppConfig.online_url).then(readAs(record({ coupons: listOf(coupon) })))

export const getHuabeiList = (params: object) =>
  kel_get(Api.HuabeiList, params, AppConfig.online_url).then(readAs(record({ hb_fq_list: listOf(huabeiPlan) })))

export const order = record({
  pay_type: text,
  /** For whoever takes the money: it is handed on as it came. */
  pay_info: asItCame<unknown>(),
  /** By which the server knows the purchase. */
  uh_memdeal_id: id,
})
export interface Order extends Shaped<typeof order> {}

/** Whoever pays learns of a failure wherever they are. */
const lasting = { outlivesPage: true }

export const toPay = (params: object): Promise<Order> => kel_get(Api.Pay, params, HOST, lasting).then(readAs(order))

/** The order of a pack of rights. */
export const equityPay = (params: object): Promise<Order> =>
  kel_get(Api.EquityPay, params, HOST, lasting).then(readAs(order))

/** Buys a right with coins. `ret` is 1 once it is bought; a failure is an empty record. */
export const purchase_equity = (params: { equity_cnt?: number; equity_type?: string; fr?: string }) =>
  kel_get(Api.KelCoinPurchase, params, HOST, lasting).then(
    readAs(record({ ret: number, error_msg: text })),
    (): { ret?: number; error_msg?: string } => ({}),
  )

/** What the member has of each right. */
const isMemberInfo = record({
  pay_text: text,
  charge_text: text,
  my_card: record({ name: text }),
  mem_info: record({ equity_list: listOf(record({ type: text, name: text, left: number })) }),
  update_info: asItCame<readonly unknown[]>(),
})
export interface IsMemberInfo extends Shaped<typeof isMemberInfo> {}

/** It never fails: then nothing is known. */
export const getIsMemberInfo = (params: object = {}): Promise<IsMemberInfo> =>
  kel_get('/member/uh/get_is_member_info', { ...params, use_iap: isIOS() ? 1 : 0 }).then(
    readAs(isMemberInfo),
    () => ({}),
  )
