import type { World } from './createWorld'
import { memberships } from './memberships'
import { topUp } from './requestQuota'
import { visitorUnlocks } from './visits'
import { worldPart } from './worldPart'

/** What members have of money and coins. */
export const purses = worldPart(
  () =>
    new Map([
      // One short of a gift of 10, and just enough.
      [1025, { yuan: 50, coins: 9 }],
      [1018, { yuan: 50, coins: 10 }],
    ]),
)

export function purseOf(world: World, member: number) {
  const purse = purses(world).get(member) ?? { yuan: 50, coins: 30 }
  purses(world).set(member, purse)
  return purse
}

/** How many questions it takes until the server confirms what is paid. */
const patience = { soon: 3, late: 12, never: Number.POSITIVE_INFINITY }
export type Confirmation = keyof typeof patience

/** What the balance pays asks nobody how it ends: that depends on the member. Others wait as for any payment. */
export const balanceConfirms: Partial<Record<number, Confirmation>> = { 1018: 'late', 1025: 'never' }

interface MemberOrder {
  member: number
  /** A kind of membership, or the kind of right that a pack holds. */
  mem_id?: number
  equity_type?: string
  cnt: number
  /** Nothing until it is paid. */
  confirms?: Confirmation
  asked: number
  isDone: boolean
}

export const memberOrders = worldPart(() => new Map<string, MemberOrder>())

export function addOrder(world: World, order: Omit<MemberOrder, 'asked' | 'isDone'>) {
  const id = `deal-${memberOrders(world).size + 1}`
  memberOrders(world).set(id, { ...order, asked: 0, isDone: false })
  return id
}

/** Rights that are counted nowhere else: how many each member has bought, by their kind. */
const boughtRights = worldPart(() => new Map<string, number>())
export const boughtOf = (world: World, member: number, equity_type: string) =>
  boughtRights(world).get(`${member} ${equity_type}`) ?? 0

/** Gives the member what was paid for. */
export function handOver(world: World, { member, mem_id, equity_type, cnt }: Omit<MemberOrder, 'asked' | 'isDone'>) {
  if (mem_id) {
    memberships(world).set(member, { mem_id, mem_st: 1, vip_level: 1, vip_score: 0, vip_status: 1 })
    return
  }
  if (equity_type === 'addfr') {
    topUp(world, member, cnt)
    return
  }
  if (equity_type === 'uh' || equity_type === 'dc') {
    boughtRights(world).set(`${member} ${equity_type}`, boughtOf(world, member, equity_type) + cnt)
    return
  }
  const unlocks = visitorUnlocks(world).get(member)
  visitorUnlocks(world).set(member, { ...unlocks, equity_left: (unlocks?.equity_left ?? 0) + cnt })
}

/** Whoever takes the money has it. Packs of rights are the member's at once. */
export function payOrder(world: World, id: string, confirms: Confirmation = 'soon') {
  const order = memberOrders(world).get(id)
  if (!order || order.confirms) return
  order.confirms = confirms
  if (order.mem_id) return
  handOver(world, order)
  order.isDone = true
}

/** Somebody asks whether it is done. */
export function askForOrder(world: World, id = '') {
  const order = memberOrders(world).get(id)
  if (!order?.confirms) return 0
  order.asked += 1
  if (order.asked < patience[order.confirms]) return 0
  if (!order.isDone) handOver(world, order)
  order.isDone = true
  return 1
}
