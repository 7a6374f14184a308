/*
 * Tells how many seconds of waiting are left, or nothing if no limit is set.
 */
import { Hono } from 'hono'
import { visitLimits } from '../../world/visitLimits'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** How long a member must wait until more profiles open. */
export const visitLimit = new Hono<ApiEnv>().basePath('/open/user/v5/get_limit_status')

visitLimit.get('/', c => {
  const { world, member } = c.var
  const seconds = visitLimits(world).get(member.id)
  if (seconds === undefined) return ok(c)
  // Counted from the world's start: with 90 seconds set and 30 gone, 60 remain. It stops at 0.
  const left_time = Math.max(0, Math.ceil((world.start + seconds * 1000 - Date.now()) / 1000))
  return ok(c, { limit_time_type: 1, limit_num: 50, left_time })
})
