/*
 * Gives members what the member centre sells. A membership and visitor unlocks are written
 * straight into the world's maps, while orders, coins and shop products go through payOrder,
 * payCoinOrder and handOver. Where a request may say how the payment is confirmed, it is 'soon'
 * unless told otherwise.
 */
import { Hono } from 'hono'
import { addCoinOrder, coinProducts, payCoinOrder } from '../../world/coinOrders'
import { memberOffers, packsOnSale } from '../../world/memberOffers'
import { type Confirmation, handOver, payOrder } from '../../world/memberOrders'
import { memberships } from '../../world/memberships'
import { visitorUnlocks } from '../../world/visits'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the pages of the member centre sell. */
export const memberCentre = new Hono<ApiEnv>().basePath('/web/bizmember/buy')

memberCentre.get('/membership', c => {
  const { world, member } = c.var
  // This replaces the whole entry, so an earlier membership is overwritten, and calling it twice
  // changes nothing more.
  memberships(world).set(member.id, { mem_id: 3, mem_st: 1, vip_level: 1, vip_score: 0, vip_status: 1 })
  return ok(c)
})

memberCentre.get('/unlocks', c => {
  const { world, member } = c.var
  const unlocks = visitorUnlocks(world).get(member.id)
  // Adds five to what is left: 3 becomes 8, and a member without an entry gets 5. Spreading the
  // old entry first keeps its other fields, and spreading undefined does no harm.
  visitorUnlocks(world).set(member.id, { ...unlocks, equity_left: (unlocks?.equity_left ?? 0) + 5 })
  return ok(c)
})

/** Whoever takes the money for an order has it. */
memberCentre.get('/paid', c => {
  const { world, params } = c.var
  const { order = '', confirms = 'soon' } = params
  // The number alone does not say which kind of order it is, so both functions get it, and each
  // has to leave an order it does not know alone.
  payOrder(world, order, confirms as Confirmation)
  payCoinOrder(world, order, confirms as Confirmation)
  return ok(c)
})

memberCentre.get('/coins', c => {
  const { world, member, params } = c.var
  const { coins = 100, confirms = 'soon' } = params
  // The coin order is made and paid in one go; what addCoinOrder returns is what payCoinOrder
  // needs to find it.
  payCoinOrder(world, addCoinOrder(world, member.id, Number(coins)), confirms as Confirmation)
  return ok(c)
})

/** What the phone's own shop has sold. */
memberCentre.get('/product', c => {
  const { world, member, params } = c.var
  // The same product id is looked up among the offers, the packs and the coins. If none has it,
  // nothing is handed over and the reply is still ok.
  const isMeant = ({ product_id }: { product_id?: string }) => product_id === params.product_id
  const offer = Object.values(memberOffers).flat().find(isMeant)
  if (offer) handOver(world, { member: member.id, ...offer })
  for (const [equity_type, packs] of Object.entries(packsOnSale)) {
    const pack = packs.find(isMeant)
    if (pack) handOver(world, { member: member.id, equity_type, cnt: pack.cnt })
  }
  const coins = coinProducts.find(({ identifier }) => identifier === params.product_id)
  if (coins) payCoinOrder(world, addCoinOrder(world, member.id, coins.value), 'soon')
  return ok(c)
})
