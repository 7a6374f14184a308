/*
 * Adds things to what a member has collected and removes them again. Both routes let collected
 * pick the set by type and change it in place.
 */
import { Hono } from 'hono'
import type { World } from '../../world/createWorld'
import { memberGossip } from '../../world/gossip/memberGossip'
import { collectionOf } from '../../world/posts/ownLists'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Where the web host keeps what members collect. */
export const collections = new Hono<ApiEnv>().basePath('/web/sdk/collection')

/** Articles are collected with the posts. */
const collected = (world: World, member: number, type?: string) =>
  type === 'feed' ? collectionOf(world, member) : memberGossip(world, member).collected

collections.get('/add', c => {
  const { world, member, params } = c.var
  // Any type but 'feed', even none, leads to the collected gossip. A removal must name the same
  // type as the addition, or it looks in the other set.
  collected(world, member.id, params.type).add(Number(params.target))
  return ok(c)
})

collections.get('/remove', c => {
  const { world, member, params } = c.var
  collected(world, member.id, params.type).delete(Number(params.target))
  return ok(c)
})
