/*
 * Lists the gossip that outsiders wrote about one company, found by webcid among the groups.
 */
import { Hono } from 'hono'
import { gossips } from '../../world/gossip/gossips'
import { outsiders as groups } from '../../world/gossip/outsiders'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { gossipRecord } from './gossipRecord'

/** What people from outside say of a company. */
export const outsiders = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2/circle')

outsiders.get('/get_outside_gossips', c => {
  const { world, member, params } = c.var
  const group = groups.find(({ about }) => about === Number(params.webcid))
  // A group owns an unbroken run of ids: firstId 100 with 3 posts covers 100 to 102. For an
  // unknown company no id matches, and the list is empty.
  const isMeant = (id: number) => group && id >= group.firstId && id < group.firstId + group.posts.length
  const { items, remain } = pageOf(
    c,
    gossips(world).filter(({ id }) => isMeant(id)),
  )
  return ok(c, { data: items.map(post => gossipRecord(post, world, member)), remain })
})
