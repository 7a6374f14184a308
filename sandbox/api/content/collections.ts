import { Hono } from 'hono'
import { memberGossip } from '../../world/gossip/memberGossip'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Where the web host keeps what members collect. */
export const collections = new Hono<ApiEnv>().basePath('/web/sdk/collection')

collections.get('/add', c => {
  const { world, member, params } = c.var
  memberGossip(world, member.id).collected.add(Number(params.target))
  return ok(c)
})

collections.get('/remove', c => {
  const { world, member, params } = c.var
  memberGossip(world, member.id).collected.delete(Number(params.target))
  return ok(c)
})
