import { Hono } from 'hono'
import { cardDots } from '../../world/cardDots'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The member has followed the red dot at the way to the own card. */
export const businessCardDot = new Hono<ApiEnv>().basePath('/web/sdk/profile/set_business_card_red_dot')
businessCardDot.get('/', c => {
  cardDots(c.var.world).delete(c.var.member.id)
  return ok(c)
})
