import { record } from '@/core/record/record'
import { number } from '@/core/record/values'
import { kt_get } from '@/core/request/kt_get'

const reply = record({ limit_time_type: number, limit_num: number, left_time: number })

const unknown = { limit_time_type: -1, limit_num: -1 }

/** Whether the member may look at no more profiles, and for how many seconds; without `left_time` that is not known. */
export async function getLimitStatus() {
  try {
    const answer = await kt_get('user/v5/get_limit_status', { limit_type: 'profile' })
    const { limit_time_type, limit_num, left_time = 0 } = reply(answer) ?? {}
    if (answer.result !== 'ok') return unknown
    return limit_time_type === undefined || limit_num === undefined
      ? { ...unknown, left_time }
      : { limit_time_type, limit_num, left_time }
  } catch {
    return unknown
  }
}
