import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { toast } from '@/core/message/toast'
import { oneAtATime } from '@/page/member/pay/buyMembership'
import { purchase_equity } from '@/page/member/pay/payRequests'

interface CoinPurchase {
  /** What is bought: once at a time, whatever page asks. */
  key: string
  equity_type?: string
  equity_cnt?: number
  fr?: string
}

/** Buys a right with coins. Answers whether the member has it; why not is a toast. */
export const buyWithCoins = ({ key, ...equity }: CoinPurchase) =>
  oneAtATime(key, async () => {
    const { ret } = await purchase_equity(equity)
    // A reply that was lost may have cost coins all the same.
    kelcoinChanged.send({})
    if (ret !== 1) toast('订单生成失败，请稍后重试')
    return ret === 1
  })
