import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, id, listOf, number, text } from '@/core/record/values'
import { richDesc } from '@/page/member/piece/RichDesc'

/** Payment in instalments. */
export const huabeiPlan = record({ hb_fq_num: number, eachCharge: number, eachPrin: number, desc: text })
export interface HuabeiPlan extends Shaped<typeof huabeiPlan> {}

export const offer = record({
  mem_id: number,
  /** The months. `OfferFilter` minds in which kind it came. */
  cnt: asItCame<number>(),
  /** In yuan, and where it renews itself. `formatCost` chooses. */
  cost: number,
  cost_ar: number,
  is_auto_renew: number,
  auto_renew_preferential: number,
  is_student_offer: number,
  is_fly_wheel_activity: number,
  title: text,
  offer_id: id,
  /** The same as `cnt`, in the member centre. */
  months: number,
  /** A badge: its words, or the address of its picture. The first that there is counts. */
  subscript: asItCame<unknown>(),
  tag: asItCame<unknown>(),
  promo_subscript: text,
  desc: richDesc,
  light_reward_desc: richDesc,
  /** What the phone's shop calls it. */
  product_id: text,
  hb_fq_list: listOf(huabeiPlan),
})
/** A membership of one kind for some months. */
export interface Offer extends Shaped<typeof offer> {}

export const equityItem = record({
  title: text,
  cnt: number,
  cost: number,
  cost_ar: number,
  desc: richDesc,
  desc_ios: richDesc,
  promo_subscript: text,
  light_reward_desc: richDesc,
  product_id: text,
  is_auto_renew: number,
})
/** A pack of one right. */
export interface EquityItem extends Shaped<typeof equityItem> {}

export const coupon = record({ id: asItCame<number | string>(), discount: number, title: text })
/** Takes `discount` yuan off an offer. An empty record is none. */
export interface Coupon extends Shaped<typeof coupon> {}

/** Whether both stand for the same thing at the same price. */
export const isSameOffer = (one: Offer, other: Offer) =>
  isSameKind(one, other) && one.cost === other.cost && one.cost_ar === other.cost_ar

/** The same without the price, which changes. */
export const isSameKind = (one: Offer, other: Offer) =>
  one.mem_id === other.mem_id &&
  one.cnt === other.cnt &&
  (one.is_auto_renew ?? 0) === (other.is_auto_renew ?? 0) &&
  (one.auto_renew_preferential ?? 0) === (other.auto_renew_preferential ?? 0) &&
  (one.is_student_offer ?? 0) === (other.is_student_offer ?? 0)
