import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { toast } from '@/core/message/toast'
import { oneAtATime } from '@/page/member/pay/buyMembership'
import { getKelcoinBalance, purchase_equity } from '@/page/member/pay/payRequests'
import { spendFrom } from '@/page/member/pay/spendFrom'

interface CoinPurchase {
  /** What is bought: once at a time, whatever page asks. */
  key: string
  equity_type?: string
  equity_cnt?: number
  fr?: string
}

const orderFailed = { msg: '订单生成失败，请稍后重试' }

/** Buys a right with coins. Answers whether the member has it; why not is a toast. */
export const buyWithCoins = ({ key, ...equity }: CoinPurchase) =>
  oneAtATime(key, async () => {
    const spend = async () => {
      const { ret } = await purchase_equity(equity)
      if (ret !== 1) throw orderFailed
      return true
    }
    const isBought = await spendFrom(getKelcoinBalance, key, spend, true).catch(({ msg }: typeof orderFailed) => {
      toast(msg)
      return false
    })
    kelcoinChanged.send({})
    return isBought
  })
