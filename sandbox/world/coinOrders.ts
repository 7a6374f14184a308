import type { World } from './createWorld'
import { type Confirmation, purseOf } from './memberOrders'
import { worldPart } from './worldPart'

const amounts = [60, 300, 680, 1280, 3280, 6480]

/** What coins cost: ten of them one yuan. */
export const coinProducts = amounts.map(value => ({
  value,
  ccy: `¥${value / 10}`,
  product_id: `coins-${value}`,
  /** By which the phones' own shops know it. */
  identifier: `kelto.coins.${value}`,
}))

interface CoinOrder {
  member: number
  coins: number
  confirms?: Confirmation
  asked: number
  isDone: boolean
}

const orders = worldPart(() => new Map<string, CoinOrder>())

export function addCoinOrder(world: World, member: number, coins: number) {
  const id = `coin-order-${orders(world).size + 1}`
  orders(world).set(id, { member, coins, asked: 0, isDone: false })
  return id
}

/** How many questions for the balance it takes until the coins are there. */
const patience = { soon: 1, late: 4, never: Number.POSITIVE_INFINITY }

/** Whoever takes the money tells. Orders of other things are none of these. */
export function payCoinOrder(world: World, id: string, confirms: Confirmation) {
  const order = orders(world).get(id)
  if (order) order.confirms ??= confirms
}

/** The coins, with those that have arrived by now. */
export function coinsOf(world: World, member: number) {
  const purse = purseOf(world, member)
  for (const order of orders(world).values()) {
    if (order.member !== member || order.isDone || !order.confirms) continue
    order.asked += 1
    if (order.asked < patience[order.confirms]) continue
    order.isDone = true
    purse.coins += order.coins
  }
  return purse.coins
}
