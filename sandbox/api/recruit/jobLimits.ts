/*
 * Decides whether a member is told that his positions are limited. The notice comes back at each
 * request until mark_notice_shown records the member; asking alone does not count as having seen
 * it.
 */
import { Hono } from 'hono'
import { publishers } from '../../world/publishers'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** Whose membership has ended loses the open positions, too. */
export const jobLimits = new Hono<ApiEnv>().basePath('/web/sdk/jobs/job_post_limit')

/** Members who have seen the notice. */
const shown = worldPart(() => new Set<number>())

jobLimits.get('/notice_state', c => {
  const { world, member } = c.var
  const isLimited = publishers(world).get(member.id)?.limited && !shown(world).has(member.id)
  const notice = { limited: 1, show_popup: 1, deadline_text: '本月底', frequency_key: 'job_hold_month' }
  // Members without a publisher entry take the same branch as those who are not limited.
  return ok(c, { job_hold_notice: isLimited ? notice : { limited: 0 } })
})

jobLimits.get('/mark_notice_shown', c => {
  shown(c.var.world).add(c.var.member.id)
  return ok(c)
})
