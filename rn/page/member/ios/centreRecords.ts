import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, listOf, number, text } from '@/core/record/values'
import { benefit } from '@/page/member/ios/VipCard'

export const vipCenterInfo = record({
  /** Lines that take turns. */
  notice: record({ icon: text, text: listOf(text), bg_color: text, font_color: text }),
  /** Whether the footer leads to an adviser for recruiters. */
  show_recruiter_entry: flag,
})
/** What the member centre shows beside its cards. */
export interface VipCenterInfo extends Shaped<typeof vipCenterInfo> {}

export const limitedOffer = record({ mem_id: number, text: text, btn_text: text })
/** What is cheaper for some time, and the card that sells it. */
export interface LimitedOffer extends Shaped<typeof limitedOffer> {}

export const singlePayInfo = record({
  default_product_index: number,
  /** 2 for the second layout of the benefits. */
  swiper_type: number,
  equity: listOf(benefit),
  /** Leads to the other memberships, or to all rights where the scene is "equity". */
  more_member_schema: text,
  scene_type: text,
})
/** A page that sells one kind of membership. */
export interface SinglePayInfo extends Shaped<typeof singlePayInfo> {}
