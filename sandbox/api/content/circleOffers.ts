/*
 * Answers what the app asks about combined circles, subscriptions, new entrants and the settings
 * for AI posts. The paths come from the app's own circlePaths, so a change there moves these
 * routes along. Only the first answer depends on the member.
 */
import { Hono } from 'hono'
import { circlePaths } from '@/page/content/circle/api/circlePaths'
import { membershipOf } from '../../world/circleMembers'
import { findCircle } from '../../world/gossip/circles'
import type { ApiEnv } from '../ApiEnv'
import { companyUrl } from '../pictures/urls'
import { ok } from '../reply'

/** What the app asks of circles under paths of its own. */
export const circleOffers = new Hono<ApiEnv>().basePath('/open')

circleOffers.get(`/${circlePaths.combinedEntrances}`, c => {
  const circle = findCircle(membershipOf(c.var.member).combined)
  // Without a known combined circle the list is empty rather than an error.
  return ok(c, {
    data: circle ? [{ combo_circle_id: String(circle.id), name: circle.title, icon: companyUrl(308) }] : [],
  })
})

circleOffers.get(`/${circlePaths.userSubscribe}`, c => ok(c, { is_show: 1 }))

circleOffers.get(`/${circlePaths.newEntrant}`, c => ok(c, { data: { is_show: 1 } }))

circleOffers.get(`/${circlePaths.aiPostConfig}`, c => ok(c, { config: {} }))
