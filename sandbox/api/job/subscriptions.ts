/*
 * Keeps a member's subscription to job pushes and lists what was pushed. Being subscribed means
 * having an entry in subscriptions; without one the lists are empty and the banner counts nothing.
 * Clearing the red dot sets a time flag, which takes away both the green marks in the list and the
 * banner's count. The pushed jobs are fixed ranges of the market, whatever the saved condition
 * says.
 */
import type { Context } from 'hono'
import { Hono } from 'hono'
import { readJson } from '@/core/host/Json'
import { serverPaths } from '@/page/job/serverPaths'
import { jobMarket } from '../../world/jobMarket'
import { sentResumes } from '../../world/sentResumes'
import { subscriptions } from '../../world/subscriptions'
import { timeFlags } from '../../world/timeFlags'
import type { ApiEnv } from '../ApiEnv'
import { pageOf } from '../pageOf'
import { ok } from '../reply'
import { ejidOf, jobRecord } from './jobRecord'
import { startsWith } from './jobTabStart'

/** The jobs that were pushed, and those of them that the member has looked at. */
const lists: Record<string, [from: number, to: number]> = { 1: [140, 180], 2: [180, 183], 3: [140, 183] }

/**
 * clean_red_dot must be called with this type for isDotSeen to find the flag.
 */
const newPush = 'v2_job_push_state'

const isSubscribed = ({ var: { world, member } }: Context<ApiEnv>) => subscriptions(world).has(member.id)
const isDotSeen = ({ var: { world, member } }: Context<ApiEnv>) => timeFlags(world).has(`${member.id} ${newPush}`)

export const jobPushes = new Hono<ApiEnv>().basePath('/open/job/v3/job_sub')

jobPushes.get('/job_list', c => {
  const { type = '1', page_size = 15 } = c.var.params
  // The ranges are positions for slice, with the end left out; types 1 and 2 together make up type
  // 3. An unknown type or a missing subscription gives [0, 0], an empty list.
  const range = (isSubscribed(c) && lists[type]) || [0, 0]
  const { world, member } = c.var
  // Nobody is told of the own company's jobs.
  const jobs = jobMarket(world)
    .filter(({ company }) => company !== member.company)
    .slice(...range)
  // A function, so that the sent resumes are searched only when type 3 asks for them.
  const applied = () => jobs.filter(job => sentResumes(world).has(`${member.id} ${ejidOf(job)}`))
  const { items, remain, page } = pageOf(c, type === '3' ? applied() : jobs, Number(page_size))
  // On page 0 the indexes 0, 5 and 10 say 1, 2 and 3 days ago, and page 1 begins with 4. The
  // factor 3 fits the usual page of 15, which holds three groups of five.
  const data = items.map((job, index) => ({
    ...jobRecord(c, job),
    // Pushed in groups: only the first of each says when.
    job_push_desc: index % 5 === 0 ? `${page * 3 + index / 5 + 1}天前` : '',
    new_green_state: Number(type === '1' && page === 0 && index < 4 && !isDotSeen(c)),
  }))
  return ok(c, { data, remain })
})

jobPushes.get('/banner_state', c => {
  const hit_new_experience = startsWith(c, '14') ? 1 : startsWith(c, '16') ? 2 : 0
  const sub_state = Number(isSubscribed(c))
  return ok(c, {
    data: {
      sub_state,
      first_state: 0,
      hit_experience: 0,
      b_experience_group: { hit_new_experience },
      push_state_count: sub_state && !isDotSeen(c) ? 4 : 0,
    },
  })
})

jobPushes.get('/clean_red_dot', c => {
  timeFlags(c.var.world).set(`${c.var.member.id} ${c.var.params.type}`, String(Date.now()))
  return ok(c)
})

export const subscription = new Hono<ApiEnv>()
subscription.get(`/open/${serverPaths.subscription}`, c =>
  ok(c, { data: subscriptions(c.var.world).get(c.var.member.id) }),
)
subscription.on(['GET', 'POST'], `/open/${serverPaths.saveSubscription}`, c => {
  const { world, member, params } = c.var
  // The stored condition is handed over as the fallback. Where there is no condition to save,
  // nothing is set, so an empty request does not subscribe anyone.
  const condition = readJson(params.condition, subscriptions(world).get(member.id))
  if (condition) subscriptions(world).set(member.id, condition)
  return ok(c)
})
