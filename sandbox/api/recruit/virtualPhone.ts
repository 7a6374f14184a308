/*
 * Tells what the call button of a person should show and carries out the call. `statusOf` reads
 * the talent's own state or, for other people, the reach lists and the member's coupons.
 * `/reach_final` spends a coupon and changes a talent's state, which later status requests then
 * report.
 */
import { type Context, Hono } from 'hono'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'
import { freeToCall, phoneCoupons, unreachable } from '../../world/phoneCoupons'
import { firstTalent, talents } from '../../world/recruit/talents'
import type { ApiEnv } from '../ApiEnv'
import { viewedPerson } from '../profile/basic'
import { ok } from '../reply'

/** Calls by which neither side sees the other's number. */
export const virtualPhone = new Hono<ApiEnv>().basePath('/web/sdk/jobs/virtual_phone')

const couponsOf = ({ var: { world, member } }: Context<ApiEnv>) => phoneCoupons(world).get(member.id) ?? 0

/** Of those whom only recruiters meet each stands as the sample says. */
const talentOf = ({ var: { world } }: Context<ApiEnv>, id: number) =>
  id >= firstTalent ? talents(world).get(id) : undefined

/**
 * A known talent's stored state wins over everything else. For other people the order counts:
 * someone unreachable gets 4 even if free to call, a free one gets 1 whatever the coupons, and the
 * coupons then decide between 3 and 8.
 */
function statusOf(c: Context<ApiEnv>, id: number): VirtualPhoneStatus {
  const { world } = c.var
  const talent = talentOf(c, id)
  if (talent) {
    const { call, isVerified } = talent
    const verify_status = { identification_status: isVerified ? 3 : 0 }
    return { call_state_new: call.state, call_tip_new: call.tip, reach_id: 8000 + id, reach_type: 1, verify_status }
  }
  const verify_status = { identification_status: id % 2 ? 3 : 0 }
  if (unreachable(world).has(id)) {
    return { call_state_new: 4, call_tip_new: '对方今日接听已达上限，建议先发消息沟通', verify_status }
  }
  if (freeToCall(world).has(id)) return { call_state_new: 1, reach_id: 8000 + id, verify_status }
  if (couponsOf(c) > 0) return { call_state_new: 3, verify_status }
  return { call_state_new: 8, call_tip_new: '电话沟通券已用完，可在会员中心领取', verify_status }
}

virtualPhone.get('/btn_status', c => {
  // Empty pieces must go before the conversion, since `Number('')` is 0 and would pass for an id:
  // "1003,,1036" gives 1003 and 1036. A missing parameter gives an empty list.
  const ids = (c.var.params.to_uids ?? '').split(',').filter(Boolean).map(Number)
  return ok(c, { data: ids.map(id => ({ [id]: statusOf(c, id) })) })
})

virtualPhone.get('/reach_final', c => {
  const { world, member, params } = c.var
  const { id } = viewedPerson(c, params.to_uid)
  const left = couponsOf(c)
  // Running out is told by `code` 1 inside an ok reply, not by an `ApiError`, so nothing is thrown
  // and nothing is spent.
  if (left === 0) return ok(c, { code: 1, msg: '电话沟通券已用完' })
  phoneCoupons(world).set(member.id, left - 1)
  const talent = talentOf(c, id)
  // Replaces the stored `call` of the world's talent, tip included, so `statusOf` and
  // `talentRecord` both give 6 from now on. People below `firstTalent` have no such state to
  // change.
  if (talent) talent.call = { state: 6 }
  return ok(c, { code: 0, data: { reach_id: 9000 + id } })
})

virtualPhone.get('/send_push', c =>
  ok(c, { code: 0, data: { reach_id: 8000 + viewedPerson(c, c.var.params.to_uid).id } }),
)

virtualPhone.get('/get_remain_rights', c => ok(c, { data: { remain: couponsOf(c) } }))

/** Companies with lines of their own get the route of their dialler. */
export const dialPhone = new Hono<ApiEnv>().basePath('/open/enterprise/dial_phone')
dialPhone.get('/', c => ok(c))

export const phoneConsultant = new Hono<ApiEnv>().basePath('/web/jobs/get_user_info_and_send_crm')
phoneConsultant.get('/', c => ok(c))
