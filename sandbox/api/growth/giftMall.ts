/*
 * Sells gifts for coins and shows what lies in a member's bag. Buying goes through `buyGifts`, and
 * both the bag list and the offer read the result from `giftBagOf`. Refusals are ordinary replies
 * with `success: false`, not errors.
 */
import { Hono } from 'hono'
import { coinsOf } from '../../world/coinOrders'
import { buyGifts, giftBagOf } from '../../world/giftRecords'
import { giftKinds } from '../../world/giftWalls'
import type { ApiEnv } from '../ApiEnv'
import { moodHeader } from '../moods'
import { pageOf } from '../pageOf'
import { signUrl } from '../pictures/urls'
import { ok } from '../reply'

export const giftMall = new Hono<ApiEnv>().basePath('/open')

giftMall.get('/gift/mall', c => {
  const kinds = c.req.header(moodHeader) === 'empty' ? [] : giftKinds
  return ok(c, { gifts: kinds.map(({ id, name, sign, kel_dian }) => ({ id, name, icon: signUrl(sign), kel_dian })) })
})

giftMall.get('/go_tamsk/external/v2/buy_gift', c => {
  const { world, member, params } = c.var
  const gift = giftKinds.find(({ id }) => id === Number(params.gift_id))
  // A gift with a refusal passes its fields on to the reply. An unknown id has none, so only
  // `success: false` is left.
  if (!gift || gift.refusal) return ok(c, { success: false, ...gift?.refusal })
  // A count of 0 or below buys one.
  const success = buyGifts(world, member.id, gift.id, Math.max(1, Number(params.count)))
  return ok(c, success ? { success } : { success, reason: '栖点余额不足' })
})

giftMall.get('/pay/v5/get_gifts', c => {
  const bag = giftBagOf(c.var.world, c.var.member.id)
  const { items, remain } = pageOf(c, bag)
  // `count` is the size of the whole bag, while `gifts` holds one page.
  return ok(c, { gifts: items, has_more: remain > 0, count: bag.length })
})

// What the host offers: each gift with how many of it lie in the bag.
giftMall.get('/gift/offer', c => {
  const { world, member } = c.var
  // The bag has an entry for each single gift: three entries with the same `gift_id` give a `left`
  // of 3.
  const bag = giftBagOf(world, member.id)
  return ok(c, {
    kelcoin: coinsOf(world, member.id),
    gifts: giftKinds
      .filter(({ refusal }) => !refusal)
      .map(({ id, name, kel_dian }) => ({
        id,
        name,
        kel_dian,
        left: bag.filter(({ gift_id }) => gift_id === id).length,
      })),
  })
})
