import { delay } from 'es-toolkit'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { toast } from '@/core/message/toast'
import { forMember } from '@/core/storage/runMemory'
import { fetchProductList, type PayRoad } from '@/page/growth/coin/coinMenu'
import { isBeingBought, oneAtATime } from '@/page/member/pay/buyMembership'

const key = 'kelcoin'

/** From the tap until the coins are there, or nobody has paid. For observers. */
export const isBuyingCoins = () => isBeingBought(key)

/** What the member had before a payment of which nobody knows the end. */
const doubtful = forMember((): { balance?: number } => ({}))

/** So long paid coins may take to arrive, in milliseconds. */
const patience = 60_000
const interval = 2000

const balanceNow = (road: PayRoad) =>
  fetchProductList(road).then(
    ({ kelcoin }) => kelcoin,
    () => undefined,
  )

async function balanceAbove(least: number, road: PayRoad, wait: number) {
  const end = Date.now() + wait
  while (true) {
    const balance = await balanceNow(road)
    if (balance !== undefined && balance > least) return balance
    if (Date.now() >= end) return undefined
    await delay(interval)
  }
}

interface Purchase {
  road: PayRoad
  /** What the member has, as far as the page knows. */
  balance?: number
  /** Answers why it was not paid, where that is known. */
  pay: (onSuccess: () => void) => Promise<string | undefined>
}

/**
 * Lets the member pay, and waits for the coins, of which every page hears: else he would pay again. Answers whether he has
 * paid.
 */
export const buyCoins = ({ road, balance, pay }: Purchase) =>
  oneAtATime(key, async () => {
    const doubt = doubtful()
    // Asked anew: other pages spend coins too.
    const before = (await balanceNow(road)) ?? balance
    // What seemed to have failed may be paid by now.
    if (doubt.balance !== undefined && before !== undefined && before > doubt.balance) return arrived(before)

    const payment = { isPaid: false }
    const refusal = await pay(() => {
      payment.isPaid = true
    })
    const { isPaid } = payment
    const now = await balanceAbove(before ?? (isPaid ? -1 : Number.POSITIVE_INFINITY), road, isPaid ? patience : 0)
    if (now !== undefined) return arrived(now)
    doubt.balance = before
    if (!isPaid) {
      if (refusal) toast(refusal)
      return false
    }
    toast('支付成功，栖点稍后到账')
    kelcoinChanged.send({})
    return true
  })

function arrived(balance: number) {
  doubtful().balance = undefined
  toast('充值成功')
  kelcoinChanged.send({ balance })
  return true
}
