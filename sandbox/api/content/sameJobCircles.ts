/*
 * Lists the general circles that belong to a job and remembers which one each member visited last.
 */
import { Hono } from 'hono'
import { generalCircles, latestJobCircles } from '../../world/generalCircles'
import { findCircle } from '../../world/gossip/circles'
import type { ApiEnv } from '../ApiEnv'
import { signUrl } from '../pictures/urls'
import { ApiError, ok } from '../reply'

/** Circles of people with the same job. */
export const sameJobCircles = new Hono<ApiEnv>().basePath('/open/go_gossip_zephrin/external/v2')

/**
 * Worked out once on loading and used by both routes, so only a circle that is listed can be saved
 * as visited.
 */
const circles = generalCircles.filter(({ job }) => job)

sameJobCircles.get('/get_all_same_job_circles', c => {
  const { world, member } = c.var
  return ok(c, {
    circles: circles.map(({ id, desc }) => ({
      ...{ id, ecid: String(id), name: findCircle(id)?.title, desc, icon: signUrl('people') },
    })),
    position: member.position,
    latest_cid: latestJobCircles(world).get(member.id),
  })
})

sameJobCircles.post('/save_latest_visit_job_circle', c => {
  const { world, member, params } = c.var
  // Ids are compared as text, so a missing or oddly written cid is refused before the number is
  // stored.
  if (!circles.some(({ id }) => String(id) === params.cid)) throw new ApiError(30404, '没有找到这个圈子')
  latestJobCircles(world).set(member.id, Number(params.cid))
  return ok(c)
})
