/*
 * Answers which resource slots belong to a piece of content: only content type '1' is looked up,
 * and everything else gets an empty list.
 */
import { Hono } from 'hono'
import { resourceSlots } from '../../world/resourceSlots'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

export const resources = new Hono<ApiEnv>().basePath('/open/resource')

const post = '1'

resources.get('/content_slots', c => {
  const { world, params } = c.var
  const slots = params.content_type === post ? resourceSlots(world).get(Number(params.content_id)) : undefined
  return ok(c, { resourceSlots: slots ?? [], pos: 0 })
})
