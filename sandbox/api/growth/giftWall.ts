/*
 * Shows gift walls, opens or closes the member's own, and gives a gift to another member. A wall
 * stores only whether it is open; its gifts come from the gift records, so whatever `/give_member`
 * records appears there without a further step.
 */
import { Hono } from 'hono'
import { giftRecords, recordGift, takeGift } from '../../world/giftRecords'
import { giftKinds, giftWalls } from '../../world/giftWalls'
import type { ApiEnv } from '../ApiEnv'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

export const giftWall = new Hono<ApiEnv>().basePath('/open/pay/v5')
giftWall.get('/get_gift_wall', c => {
  const { world, member, params } = c.var
  const owner = Number(params.dst_uid)
  const isOpen = giftWalls(world).get(owner)?.isOpen ?? false
  const received = giftRecords(world).filter(({ to }) => to === owner)
  // A closed wall looks empty to others, while its owner still sees the gifts.
  const gifts = isOpen || owner === member.id ? received.map(({ gift_id }) => gift_id) : []
  // Gifts 3, 3 and 5 give a total of 3, a `uniq_total` of 2 and the list 3, 5.
  return ok(c, {
    show_gift_wall: Number(isOpen),
    total: gifts.length,
    uniq_total: new Set(gifts).size,
    gifts_on_wall: [...new Set(gifts)],
  })
})

export const giftCatalogue = new Hono<ApiEnv>().basePath('/open/gift')
giftCatalogue.get('/catalogue', c =>
  ok(c, { gifts: giftKinds.map(({ id, name, sign }) => ({ id, name, icon: signUrl(sign) })) }),
)

// The host's own request, once a gift has been chosen and paid for.
giftCatalogue.get('/give_member', c => {
  const { world, member, params } = c.var
  const to = Number(params.dst_uid)
  if (!giftWalls(world).has(to)) throw new ApiError(404, '该用户不存在')
  // The receiver is checked before this, so a gift to nobody takes nothing from the member. It is
  // recorded only after it could be taken.
  if (!takeGift(world, member.id, Number(params.gift_id))) throw new ApiError(30100, '栖点余额不足')
  recordGift(world, member.id, to, Number(params.gift_id))
  return ok(c)
})

export const ownGiftWall = new Hono<ApiEnv>().basePath('/web/n/platform/api/gift')
ownGiftWall.get('/set-gift-wall', c => {
  const wall = giftWalls(c.var.world).get(c.var.member.id)
  // A member without a wall gets the same reply, and none is created.
  if (wall) wall.isOpen = c.var.params.value === '1'
  return ok(c)
})
