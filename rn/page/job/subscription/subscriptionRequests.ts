import { isEqual } from 'es-toolkit'
import { broadcastOf } from '@/core/events/broadcastOf'
import { toJson } from '@/core/host/Json'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { asItCame, filledText, id, listOf, number, text } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { jobCardRecord } from '@/page/job/JobCardRecord'
import { serverPaths } from '@/page/job/serverPaths'

const bannerState = record({
  /** 1 once the member has subscribed. */
  sub_state: number,
  /** 1 while the first jobs are still looked for. */
  first_state: number,
  hit_experience: number,
  b_experience_group: record({ hit_new_experience: number }),
  push_state_count: number,
})

/** How the member's subscription of jobs stands. */
export interface SubscriptionState extends Shaped<typeof bannerState> {}

export const getSubscriptionState = (): Promise<SubscriptionState> =>
  kel_get('job/v3/job_sub/banner_state')
    .then(readAs(record({ data: bannerState })))
    .then(({ data = {} }) => data)

const condition = record({
  /** The names of the levels, joined by a comma, and the name that is shown. */
  position_direction: listOf(record({ major_level: text, name: filledText }, 'name')),
  /** In yuan a month; 0 for any. */
  salary_min: number,
  salary_max: number,
  /** Codes, joined by a comma. */
  work_time: text,
  degree: text,
  /** 3 for anybody. */
  headhunter_state: number,
  /** -1 for any time. */
  active: number,
  companies: text,
  industry_info: listOf(record({ code: id, desc: filledText }, 'code')),
  city: text,
})

/** Which jobs a member wants to hear of. */
export interface SubscriptionCondition extends Shaped<typeof condition> {}

export const getSubscription = (): Promise<SubscriptionCondition | undefined> =>
  kel_get(serverPaths.subscription)
    .then(readAs(record({ data: condition })))
    // Who has none may get an empty record.
    .then(({ data }) => (isEqual(data, {}) ? undefined : data))

/** The member hears of other jobs from now on. */
export const subscriptionSaved = broadcastOf<undefined>({ action: 'job_subscription_saved' })

export async function saveSubscription(wanted: SubscriptionCondition) {
  await kel_get(serverPaths.saveSubscription, { condition: toJson(wanted) }, undefined, { outlivesPage: true })
  subscriptionSaved.send(undefined)
}

const pushes = record({ data: listOf(jobCardRecord), remain: asItCame<unknown>() })

/** The pushed jobs of a tab. */
export async function getPushedJobs(page: number, type: number) {
  const query = { type, page, page_size: 15 }
  const { data: list = [], remain } = await kel_get('job/v3/job_sub/job_list', query).then(readAs(pushes))
  return [{ list, remain }, page + 1] as const
}
