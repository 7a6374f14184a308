/*
 * Records what a member has come for, and answers the requests around it with guide cards and a
 * number of jobs. The guides are fixed texts, the same for each member, while the job count
 * follows the world's positions.
 */
import { Hono } from 'hono'
import { AppConfig } from '@/core/config/AppConfig'
import { positions } from '../../world/positions'
import { worldPart } from '../../world/worldPart'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

/** What members have come for, by their id. */
const recorded = worldPart(() => new Map<number, string>())

export const intentLog = new Hono<ApiEnv>().basePath('/open/go_growth/external/intent')
intentLog.post('/record_intent_log', c => {
  const { world, member, params } = c.var
  // One entry per member: a later intent replaces the earlier one.
  recorded(world).set(member.id, params.intent_info ?? '')
  return ok(c)
})

export const intents = new Hono<ApiEnv>().basePath('/open/growth')

/**
 * `kind` goes into the page's address, so the three cards lead to the same page with different
 * parameters.
 */
const guide = (title: string, kind: string) => ({
  title,
  desc: '在微信里添加专属顾问，随时为你答疑，还有新人资料包',
  url: `${AppConfig.node}growth/wechat_guide?kind=${kind}`,
})
intents.get('/intent/user/guide', c =>
  ok(c, {
    data: {
      hr: guide('添加招聘顾问', 'hr'),
      job: guide('添加求职顾问', 'job'),
      other: guide('添加新人顾问', 'other'),
    },
  }),
)
// This and the next path only acknowledge; nothing is stored.
intents.get('/intent/common/show/callback', c => ok(c))
intents.get('/intent/user/recall/has_show', c => ok(c))
intents.get('/contact/recommend_jobs', c => {
  // Only open positions count, so closing one lowers the number.
  const open = positions(c.var.world).filter(({ state }) => state === 'open')
  return ok(c, { data: { count: open.length } })
})
