/*
 * Shows a member's coin balance with the products on sale, and places orders for them. The menus
 * share `offered` and differ only in the shape of their reply.
 */
import { type Context, Hono } from 'hono'
import { addCoinOrder, coinProducts, coinsOf } from '../../world/coinOrders'
import type { ApiEnv } from '../ApiEnv'
import { moodHeader } from '../moods'
import { ApiError, ok } from '../reply'

export const coins = new Hono<ApiEnv>().basePath('/open/kelcoin')

/** What covers a price together with the coins that are there already. */
function offered(c: Context<ApiEnv>, kelcoin: number) {
  if (c.req.header(moodHeader) === 'empty') return []
  // With a `min_balance` of 500 and 320 coins, products of at least 180 are left. Without it the
  // bound is not above zero for a balance of zero or more.
  const least = Number(c.var.params.min_balance ?? 0) - kelcoin
  return coinProducts.filter(({ value }) => value >= least)
}

const balanceOf = (c: Context<ApiEnv>) => coinsOf(c.var.world, c.var.member.id)

coins.get('/product_menu', c => {
  const kelcoin = balanceOf(c)
  return ok(c, { kelcoin, items: offered(c, kelcoin) })
})
// The phones' own shops have theirs within a record.
for (const path of ['/menu', '/google_menu']) {
  coins.get(path, c => {
    const kelcoin = balanceOf(c)
    return ok(c, { menu: { kelcoin, items: offered(c, kelcoin) } })
  })
}

coins.get('/balance', c => ok(c, { balance: { kelcoin: balanceOf(c) } }))

coins.get('/get_kelcoin_order', c => {
  const { world, member, params } = c.var
  const product = coinProducts.find(({ product_id }) => product_id === params.product_id)
  if (!product) throw new ApiError(30080, '这个套餐已下架')
  // The product is looked up first, so an unknown one leaves no order behind. One of 60 coins is
  // charged as 6.
  const orderid = addCoinOrder(world, member.id, product.value)
  return ok(c, { orderid, pay_info: { order: orderid, subject: `${product.value} 栖点`, amount: product.value / 10 } })
})
