import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

// The values of `call_state_new`. Every other one lets the server ask the talent, which is free.

/** No call is possible; the tip says why. */
export const noCallStatus: readonly unknown[] = [4]
/** A call needs a coupon, and there is none. */
export const noCoupon: readonly unknown[] = [8]
/** A call costs a coupon. */
export const callStatus: readonly unknown[] = [3, 7]

/** Why no call begins, in words for the member. Nothing where one may. */
export function callRefusal({ call_state_new, call_tip_new }: VirtualPhoneStatus) {
  if (noCallStatus.includes(call_state_new)) return call_tip_new || '暂时无法拨打电话'
  return noCoupon.includes(call_state_new) ? call_tip_new || '电话沟通券不足' : undefined
}

/** The tip of this state is about the call, not about why there is none. */
const withNote = 3
const isVerified = 3

/** What to mind before a coupon is spent. */
export const couponNote = ({ call_state_new, call_tip_new, verify_status }: VirtualPhoneStatus) =>
  (call_state_new === withNote && call_tip_new) ||
  (verify_status?.identification_status === isVerified ? '' : '该用户未进行实名认证，请仔细判断，谨防虚假信息。')
