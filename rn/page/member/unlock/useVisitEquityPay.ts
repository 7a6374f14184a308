/*
 * Orders a pack of unlocks from the server, hands the order to WeChat or Alipay, and announces the
 * purchase through `visitEquityBought`. `toPay` takes these steps one after another and answers
 * true only when the payment is confirmed at once. An order that cannot be made or paid ends in a
 * toast and false.
 */
import { useRef, useState } from 'react'
import { visitEquityBought } from '@/core/events/visitEquityBought'
import { loading } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { useStillThere } from '@/core/util/useStillThere'
import { hearLatePayment } from '@/page/member/pay/latePayment'
import { PayAction, PayMethod } from '@/page/member/pay/model/payTypes'
import { nativePayAction, type PaymentFailure, payFailedText } from '@/page/member/pay/nativePayAction'
import { equityPay } from '@/page/member/pay/payRequests'

interface PackGoods {
  equity_type?: string
  equity_cnt?: number
}

/** Packs know fewer ways than memberships: none renews itself. */
const actions: Partial<Record<string, Exclude<PayAction, PayAction.Unknown>>> = {
  wx_app: PayAction.NativeWxPay,
  wx_native_sign_pay: PayAction.NativeWxPay,
  ali_app: PayAction.NativeAliPay,
}

/**
 * Returns false so that a caller can tell the reason and leave in one statement.
 */
function refuse(reason: string) {
  toast(reason)
  return false
}

/** Sells a pack of unlocks. Without goods they are still loading. */
export function useVisitEquityPay(goods?: PackGoods, fr = '') {
  const [selectPayMethod, setPayMethod] = useState(PayMethod.Wx)
  const [isPaying, setPaying] = useState(false)
  // State changes only with the next render, so two quick taps could both read the old value. The
  // ref changes at once and stops the second; the state is for showing it.
  const isOrdering = useRef(false)
  const isThere = useStillThere()
  const mark = (isRunning: boolean) => {
    isOrdering.current = isRunning
    setPaying(isRunning)
  }

  const order = ({ equity_type, equity_cnt }: PackGoods) =>
    equityPay({
      equity_type,
      equity_cnt,
      pay_type: selectPayMethod === PayMethod.Ali ? 'alipay' : 'wxpay',
      fr,
      add_auto_renew: 0,
      subject: '人脉解锁包',
    })

  /** Answers whether it was bought. Why not is told. */
  async function toPay() {
    if (isOrdering.current) return false
    if (!goods) return refuse('商品信息加载中')
    mark(true)
    // A failed request becomes undefined here, so the mark is taken back on either outcome.
    const ordered = await loading('请稍等', order(goods)).catch(() => undefined)
    mark(false)
    if (!ordered) return refuse(payFailedText)
    const action = actions[ordered.pay_type ?? '']
    if (!action || !ordered.pay_info) return refuse('订单生成失败，请稍后重试')
    // Whoever has left is asked for no money.
    if (!isThere.current) return false

    const tell = () => visitEquityBought.send({ fr })
    try {
      await nativePayAction(action, ordered.pay_info)
    } catch (failure) {
      // A guessed failure shows no toast, because the money may still arrive; `tell` then waits
      // for the late word.
      const { isGuessed } = failure as PaymentFailure
      if (!isGuessed) return refuse(payFailedText)
      hearLatePayment(tell)
      return false
    }
    toast('购买成功！解锁包权益可在“我-钱包-卡券”中查看')
    tell()
    return true
  }

  return { toPay, setPayMethod, selectPayMethod, isPaying }
}
