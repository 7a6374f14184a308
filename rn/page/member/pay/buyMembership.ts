import { clamp, delay } from 'es-toolkit'
import { observable, runInAction } from 'mobx'
import { toast } from '@/core/message/toast'
import { forMember } from '@/core/storage/runMemory'
import { iosPayAction } from '@/page/member/pay/iosPayAction'
import { grace, hearLatePayment } from '@/page/member/pay/latePayment'
import { buyVipSuccessBroadcast, isDealDone, watchDeal } from '@/page/member/pay/memberDeal'
import { getPayActionByPayType, PayAction } from '@/page/member/pay/model/payTypes'
import { nativePayAction, type PaymentFailure, payFailedText } from '@/page/member/pay/nativePayAction'
import type { Order } from '@/page/member/pay/payRequests'
import { unclearText } from '@/page/member/pay/spendFrom'

interface Purchase {
  /** What is bought. The same is bought once at a time, whatever page asks. */
  key: string
  order: () => Promise<Order>
  /** Whether it is still on the screen when the order comes: else nobody is asked for money. */
  isWanted: () => boolean
  /** Tells the pages once it is paid, where the server has nothing to confirm. */
  tellAtOnce?: () => void
}

type DealId = NonNullable<Order['uh_memdeal_id']>

interface Doubt {
  id: DealId
  /** Every page hears it, too. */
  confirmed: Promise<boolean>
  /** When the server would have heard of the money. */
  until: number
  /** WeChat has said after all that it is paid. */
  isTold?: boolean
}

/** So long the server may take to hear of what was paid without a word to the app, in milliseconds. */
const hearingTime = 6000

const purchases = forMember(() => ({
  underWay: observable.set<string>(),
  /** Deals that seem to have failed, by what they would have bought. */
  doubtful: new Map<string, Doubt>(),
}))

/** From the tap until it has failed, or the server has confirmed it. For observers. */
export const isBeingBought = (key: string) => purchases().underWay.has(key)

/**
 * Runs a purchase while its button waits. Does nothing, and answers false, while one is running already. Where the
 * purchase closes its page, the button waits so many milliseconds longer: a tap on what goes buys nothing.
 */
export async function oneAtATime(key: string, run: () => Promise<boolean>, toLeave = 0) {
  const { underWay } = purchases()
  if (underWay.has(key)) return false
  const end = () => runInAction(() => underWay.delete(key))
  runInAction(() => underWay.add(key))
  let isBought = false
  try {
    isBought = await run()
    return isBought
  } finally {
    if (isBought && toLeave > 0) setTimeout(end, toLeave)
    else end()
  }
}

/**
 * Orders it, lets the host take the money and waits for the server's word, which every page hears. Answers whether it
 * was bought; that, or why not, is a toast.
 */
export const buyMembership = (purchase: Purchase) =>
  oneAtATime(
    purchase.key,
    async () => {
      const isBought = await buy(purchase)
      // The sheet closes by itself then, which looks the same as giving up.
      if (isBought) toast('购买成功')
      return isBought
    },
    1000,
  )

async function buy({ key, order, isWanted, tellAtOnce }: Purchase) {
  const last = purchases().doubtful.get(key)
  // What seemed to have failed may be paid: nobody is asked for the money again before that is known.
  if (last && (await isDealDone(last.id))) return watchDeal(last.id)
  if (last && (await isPaidAfterAll(last))) return true

  const ordered = await order().catch(({ msg }) => void refuse(msg === unclearText ? msg : payFailedText))
  if (!ordered) return false
  const { pay_type, pay_info } = ordered
  const deal = tellAtOnce ? undefined : ordered.uh_memdeal_id
  const action = getPayActionByPayType(pay_type)
  if (!action || (action !== PayAction.Unknown && isEmpty(pay_info))) return refuse('订单生成失败，请稍后重试')
  if (action === PayAction.Unknown) return confirmed(deal, tellAtOnce)
  if (!isWanted()) return false

  try {
    await nativePayAction(action, pay_info)
  } catch (failure) {
    return failedAfterAll(key, failure as PaymentFailure, deal, tellAtOnce)
  }
  return confirmed(deal, tellAtOnce)
}

/** The same in the phone's shop, which confirms it by itself. */
export const buyInShop = ({ key, ...product }: { key: string } & Parameters<typeof iosPayAction>[0]) =>
  oneAtATime(key, () =>
    iosPayAction(product).then(
      () => true,
      ({ msg }: PaymentFailure) => refuse(msg),
    ),
  )

/** There is nothing to hand to whoever takes the money. */
const isEmpty = (pay_info: unknown) => Object.keys(Object(pay_info)).length === 0

function refuse(reason: string) {
  toast(reason)
  return false
}

/** It is paid: nothing is a failure any more. */
function confirmed(id?: DealId, tell = () => buyVipSuccessBroadcast({ st: 1 })) {
  if (id !== undefined) return watchDeal(id)
  tell()
  return true
}

async function failedAfterAll(key: string, { msg, isGuessed }: PaymentFailure, id?: DealId, tell?: () => void) {
  if (id !== undefined) {
    if (await isDealDone(id)) return watchDeal(id)
    doubt(key, id, isGuessed)
  }
  if (!isGuessed) return refuse(msg)
  if (tell) hearLatePayment(tell)
  return false
}

async function isPaidAfterAll(doubt: Doubt) {
  const isDone = await Promise.race([doubt.confirmed, delay(clamp(doubt.until - Date.now(), 0, hearingTime))])
  return isDone ?? (doubt.isTold ? watchDeal(doubt.id) : false)
}

function doubt(key: string, id: DealId, isGuessed: boolean) {
  const { doubtful } = purchases()
  const confirmed = watchDeal(id, grace)
  const doubt: Doubt = { id, confirmed, until: isGuessed ? Date.now() + hearingTime : 0 }
  doubtful.set(key, doubt)
  const stop = hearLatePayment(() => {
    doubt.isTold = true
    oneAtATime(key, () => watchDeal(id))
  })
  confirmed.then(() => {
    stop()
    if (doubtful.get(key) === doubt) doubtful.delete(key)
  })
}
