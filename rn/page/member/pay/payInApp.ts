import { PayAction } from '@/page/member/pay/model/payTypes'
import { nativePayAction, type PaymentFailure } from '@/page/member/pay/nativePayAction'

const actions = { wx_app: PayAction.NativeWxPay, ali_app: PayAction.NativeAliPay } as const

export const isPaidInApp = (pay_type: string): pay_type is keyof typeof actions => Object.hasOwn(actions, pay_type)

/** Pays an order outside of memberships. Answers whether somebody has paid, and why not where that is known. */
export const payInApp = (pay_type: keyof typeof actions, pay_info: unknown) =>
  nativePayAction(actions[pay_type], pay_info).then(
    () => ({ isPaid: true, refusal: undefined }),
    ({ msg, isGuessed }: PaymentFailure) => ({ isPaid: false, refusal: isGuessed ? undefined : msg }),
  )
