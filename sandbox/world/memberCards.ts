import { MemName } from '@/components/member/MemId'
import type { Sign } from '../api/pictures/signs'
import type { World } from './createWorld'
import { instalments, type MemberOffer, memberOffers } from './memberOffers'
import { worldPart } from './worldPart'

/** Something that memberships are good for, and from which kinds on. */
interface Benefit {
  name: string
  sign: Sign
  subscript?: string
  price_prompt?: string
}

const benefits: Benefit[] = [
  { name: '加好友', sign: 'people', subscript: '热门', price_prompt: '每天15个' },
  { name: '人脉解锁', sign: 'hopeful', price_prompt: '每月30次' },
  { name: '极速联系', sign: 'rocket', price_prompt: '价值176元' },
  { name: '立即沟通', sign: 'coffee', price_prompt: '价值240元' },
  { name: '访客查看', sign: 'glad', price_prompt: '不限次数' },
  { name: '热招职位', sign: 'briefcase', subscript: '新', price_prompt: '10个' },
  { name: '到访提醒', sign: 'bell', price_prompt: '随时知道' },
  { name: '优先展示', sign: 'topic' },
  { name: '专属礼物', sign: 'cake', price_prompt: '生日当天' },
]

interface Kind {
  mem_id: 2 | 3 | 5 | 8
  desc: string
  /** How many of the benefits it has. */
  has: number
}

const kinds: Kind[] = [
  { mem_id: 2, desc: '结识更多同行，拓展商务人脉', has: 3 },
  { mem_id: 3, desc: '解锁高端人脉，精准找到想认识的人', has: 8 },
  { mem_id: 5, desc: '高效招聘，直接联系候选人', has: 9 },
  { mem_id: 8, desc: '找到客户线索，主动出击', has: 6 },
]

/** The memberships on sale. An iPhone's shop knows no students and no wheel. */
export const memberCards = kinds.map(({ mem_id, desc, has }) => {
  const offer = (memberOffers[mem_id] ?? [])
    .filter(({ is_fly_wheel_activity, is_student_offer }) => !is_fly_wheel_activity && !is_student_offer)
    .slice(0, 5)
  const cost = Math.min(...offer.map(({ cost, cost_ar = cost }) => cost_ar))
  return {
    mem_id,
    mem_card: { mem_id, name: MemName[mem_id], desc, cost, card_price: 550 },
    equity_title: `专享 ${has} 项特权`,
    equity: benefits.slice(0, has),
    offer,
  }
})

/** Until when the discount holds that a member has won, in milliseconds. */
export const wonDiscounts = worldPart(() => new Map<number, number>())

type Card = (typeof memberCards)[number]

const discountEnd = (world: World, member: number) => wonDiscounts(world).get(member) ?? 0

/** Business members can win a discount. While it holds, all of theirs is a fifth cheaper. */
function reduced(world: World, member: number, offers: readonly MemberOffer[]) {
  if (discountEnd(world, member) <= Date.now()) return offers
  const cheaper = (price: number) => Math.round(price * 80) / 100
  return offers.map(offer => {
    const cost = cheaper(offer.cost)
    return {
      ...offer,
      cost,
      cost_ar: offer.cost_ar && cheaper(offer.cost_ar),
      hb_fq_list: offer.hb_fq_list && instalments(cost),
    }
  })
}

/** What a member pays for each kind of membership now. */
export const offersFor = (world: World, member: number): Record<string, readonly MemberOffer[]> => ({
  ...memberOffers,
  2: reduced(world, member, memberOffers[2] ?? []),
})

export function cardFor(world: World, member: number, card: Card) {
  if (card.mem_id !== 2) return card
  const expire_time = discountEnd(world, member)
  const has_discount = Number(expire_time > Date.now())
  const mem_card = { ...card.mem_card, lottery_price: 550, has_discount, expire_time }
  return { ...card, mem_card, offer: reduced(world, member, card.offer) }
}
