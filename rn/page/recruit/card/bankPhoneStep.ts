import type { PhoneStep } from '@/page/recruit/contact/askForPhone'
import type { VirtualPhoneStatus } from '@/page/recruit/virtualPhone/VirtualPhoneStatus'

const costsCoupon = [3, 5, 6]

/** What a tap on the phone leads to in the recommended list, which reads the call states in its own way. */
export function bankPhoneStep({ call_state_new = 0 }: VirtualPhoneStatus, coupons?: number): PhoneStep {
  if (call_state_new === 4) return { say: '对方为热门候选人，近期接到电话过多，建议通过其他方式沟通' }
  if (call_state_new === 2) return 'push'
  if (call_state_new === 1) return { say: '虚拟电话索要中' }
  if (coupons === 0) return { say: '操作失败，电话沟通券余额：0 请联系管理员分配' }
  return coupons && coupons > 0 && costsCoupon.includes(call_state_new) ? 'ask' : undefined
}
