/*
 * Reads and changes a member's settings for phone calls from recruiters. The reading route sends
 * the stored settings together with the choices to pick from. The changing route merges the
 * numbers named in the request into the stored entry, works out the status and replies with what
 * is then stored. Both share the world's phonePrivacy map, keyed by member id, and take a missing
 * entry as status 0.
 */
import { mapValues, pickBy } from 'es-toolkit'
import { Hono } from 'hono'
import { serverPaths } from '@/page/job/serverPaths'
import { type PhonePrivacy, phonePrivacy } from '../../world/phonePrivacy'
import type { ApiEnv } from '../ApiEnv'
import { ok } from '../reply'

const options = (texts: Record<number, string>) =>
  Object.entries(texts).map(([value, label]) => ({ value: Number(value), label }))

/**
 * A frequency is a pair of calls and days: [3, 7] is three calls in seven days. The other values
 * are single numbers.
 */
const choices = {
  caller_category_config: options({ 1: '所有招聘方', 2: '我投递或沟通过的招聘方', 3: '暂不接听' }),
  call_frequency_config: [
    { value: [1, 1], label: '每天 1 次' },
    { value: [3, 1], label: '每天 3 次' },
    { value: [5, 1], label: '每天 5 次' },
    { value: [3, 7], label: '每周 3 次' },
  ],
  suggest_contact_time_config: options({ 0: '任何时间', 1: '工作日 12:00-14:00', 2: '工作日 18:00-21:00', 3: '周末' }),
}

export const callLimits = new Hono<ApiEnv>().basePath('/open/job/v3/virtual_phone/get_privacy')
callLimits.get('/', c =>
  ok(c, { privacy_data: phonePrivacy(c.var.world).get(c.var.member.id) ?? { status: 0 }, ...choices }),
)

/**
 * Any other parameter, status included, is dropped before the merge.
 */
const numbers = ['caller_category', 'calls_limit', 'days_limit', 'suggest_contact_time']
const nobody = 3

/** Changes what the request names. */
export const changeCallLimits = new Hono<ApiEnv>().basePath(`/web/${serverPaths.virtualPhoneSettings}`)
changeCallLimits.on(['GET', 'POST'], '/', c => {
  const { world, member, params } = c.var
  const changes: Partial<PhonePrivacy> = mapValues(
    pickBy(params, (_, name) => numbers.includes(String(name))),
    Number,
  )
  const before = phonePrivacy(world).get(member.id) ?? { status: 0 }
  const now = { ...before, ...changes }
  // A named category decides the status: 1 or 2 gives 1, 3 gives 0. Without a category the earlier
  // status stays.
  const status = changes.caller_category ? Number(changes.caller_category !== nobody) : before.status
  phonePrivacy(world).set(member.id, { ...now, status })
  return ok(c, { privacy_data: phonePrivacy(world).get(member.id) })
})
