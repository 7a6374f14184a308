import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, id, listOf, number, text } from '@/core/record/values'
import { offer } from '@/page/member/pay/model/Offer'

export const benefit = record({
  name: text,
  /** Its picture, and a grey one for a membership without it. */
  icon_v2: text,
  icon_gray_v2: text,
  subscript: text,
  price_prompt: text,
  /** Whether it is drawn as one that the membership has. */
  visible: flag,
  web_url: text,
})
/** Something that a membership is good for. */
export interface Benefit extends Shaped<typeof benefit> {}

const card = record({
  mem_id: number,
  /** What the card itself says. */
  mem_card: record({
    name: text,
    desc: text,
    cost: number,
    mem_id: number,
    /** A discount that was won, and when it ends. */
    has_discount: flag,
    expire_time: id,
    lottery_price: number,
    card_price: number,
  }),
  /** What the membership is good for. */
  equity: listOf(benefit),
  equity_title: text,
  offer: listOf(offer),
})

/** A kind of membership as the member centre shows it. */
export interface VipCard extends Shaped<typeof card> {}

export const memberInfoV2 = record({ mem_info: listOf(card) })
export interface MemberInfoV2 extends Shaped<typeof memberInfoV2> {}
