import { addLifeCycleListener } from '@/core/events/addLifeCycleListener'
import { appMoved } from '@/core/events/appMoved'
import { hearAll } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'
import { hostEventOf } from '@/core/events/hostEventOf'
import { askHostJson } from '@/core/host/askHost'
import { attemptCall } from '@/core/host/guardHost'
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { openSchema } from '@/core/navigation/openSchema'
import { currentPage } from '@/core/page/currentPage'
import { text } from '@/core/record/values'
import { forRun } from '@/core/storage/runMemory'
import { BroadcastEvent, PayAction } from '@/page/member/pay/model/payTypes'

/** What `nativePayAction` and `IAPAction` reject with. */
export interface PaymentFailure {
  msg: string
  message: string
  /** Nobody has said so: the member may still have paid. It is not told. */
  isGuessed: boolean
}

export const payFailedText = '支付失败，请稍后重试'

export const paymentFailure = (isGuessed = false): PaymentFailure => ({
  msg: payFailedText,
  message: payFailedText,
  isGuessed,
})

/** WeChat has the money. */
export const weChatPaid = hostEventOf(BroadcastEvent.WeXinPaySuccess, readRecord)

interface Wait {
  succeed: () => void
  fail: (failure: PaymentFailure) => void
}

const current = forRun((): { giveUp?: () => void } => ({}))

/** Whether the member is asked for money right now. */
export const isPaying = () => Boolean(current().giveUp)

/** Waits for one payment at a time. `begin` answers how to stop listening. */
const waitFor = (begin: (wait: Wait) => () => void) =>
  new Promise<void>((resolve, reject) => {
    current().giveUp?.()
    let stop = () => {}
    const end =
      <Args extends unknown[]>(settle: (...args: Args) => void) =>
      (...args: Args) => {
        stop()
        // A late answer does not end the wait for a newer payment.
        if (current().giveUp === giveUp) current().giveUp = undefined
        settle(...args)
      }
    const fail = end(reject)
    const giveUp = () => fail(paymentFailure(true))
    current().giveUp = giveUp
    stop = begin({ succeed: end(resolve), fail })
  })

/** So long WeChat may take to come to the front, and its answer to arrive once the member is back. */
const toLeave = 5000
const toAnswer = 1000
/** Alipay always answers. Some hosts lose what it says. */
const patience = 30_000

/** It tells only of a success. */
const payByWeChat = (pay_info: unknown) =>
  waitFor(({ succeed, fail }) => {
    const giveUp = () => fail(paymentFailure(true))
    let timer = setTimeout(giveUp, toLeave + toAnswer)
    const stop = hearAll(
      weChatPaid.hear(succeed),
      appMoved.hear(({ isInFront }) => {
        clearTimeout(timer)
        if (isInFront) timer = setTimeout(giveUp, toAnswer)
      }),
      () => clearTimeout(timer),
    )
    Promise.resolve(attemptCall(KeltoNative.wx_pay, [text(pay_info) ?? toJson(pay_info)])).then(
      isTaken => isTaken || fail(paymentFailure()),
    )
    return stop
  })

const payByAlipay = (pay_info: unknown) =>
  waitFor(({ succeed, fail }) => {
    askHostJson({ result: 0 }, KeltoNative.zfb_pay, pay_info).then(({ result }) =>
      Number(result) === 1 ? succeed() : fail(paymentFailure()),
    )
    let timer: ReturnType<typeof setTimeout>
    return hearAll(
      appMoved.hear(({ isInFront }) => {
        clearTimeout(timer)
        if (isInFront) timer = setTimeout(() => fail(paymentFailure(true)), patience)
      }),
      () => clearTimeout(timer),
    )
  })

/** Nobody tells how it went: it counts as failed once the member is back. */
const payOnWebPage = (pay_info: unknown) =>
  waitFor(({ fail }) => {
    const { react_id } = currentPage
    const giveUp = () => fail(paymentFailure(true))
    let hasLeft = false
    const listener = addLifeCycleListener({
      react_id,
      onHostPause: () => {
        hasLeft = true
      },
      onHostResume: () => hasLeft && giveUp(),
      onHostDestroy: giveUp,
    })
    openSchema(react_id, text(pay_info) ?? text(readRecord(pay_info).url) ?? '')
    return () => listener.remove()
  })

const ways: Record<Exclude<PayAction, PayAction.Unknown>, (pay_info: unknown) => Promise<void>> = {
  [PayAction.NativeWxPay]: payByWeChat,
  [PayAction.WxAppRenewalSign]: payByWeChat,
  [PayAction.NativeAliPay]: payByAlipay,
  [PayAction.NativeAlipayAutoRenew]: payByAlipay,
  [PayAction.WxWebPay]: payOnWebPage,
}

/** Lets the host take the money. Succeeds only when somebody has paid; else it rejects with a `PaymentFailure`. */
export const nativePayAction = (action: keyof typeof ways, pay_info: unknown) => ways[action](pay_info)
