import { Hono } from 'hono'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** The member has followed the red dot at the way to the own card. */
export const businessCardDot = new Hono<ApiEnv>().basePath('/web/sdk/profile/set_business_card_red_dot')
businessCardDot.get('/', c => ok(c))
