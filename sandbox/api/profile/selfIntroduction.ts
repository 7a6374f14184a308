/*
 * Stores the headline that the member sends. The spread keeps his other changes, as set replaces
 * the whole entry, and it copes with there being none yet.
 */
import { Hono } from 'hono'
import { ownChanges } from '../../world/ownUser'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What the web page of the self-introduction saves. */
export const selfIntroduction = new Hono<ApiEnv>().basePath('/web/sdk/profile/save_self_introduce')

selfIntroduction.get('/', c => {
  const { world, member, params } = c.var
  ownChanges(world).set(member.id, { ...ownChanges(world).get(member.id), headline: params.headline })
  return ok(c)
})
