import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { useTapOnce } from '@/core/util/useTapOnce'
import { exchange, fetchBalance, fetchHomeData, type GrainProduct } from '@/page/growth/grain/grainApi'
import { spendFrom } from '@/page/member/pay/spendFrom'

/** The balance with what it is good for, and the exchange, after which `onExchanged` runs. */
export function useGrainWallet(onExchanged: () => void) {
  const home = useRecord({ fetcher: fetchHomeData })
  const { isSending, send } = useSending(async ({ product_id }: GrainProduct) => {
    try {
      const { success = true, reason } = await spendFrom(
        fetchBalance,
        `grains_${product_id}`,
        () => exchange(product_id),
        exchanged,
      )
      if (!success) return toast(reason || '兑换失败')
      toast('兑换成功')
      kelcoinChanged.send({})
      onExchanged()
    } finally {
      // Whatever the answer, the balance is read before anybody exchanges again.
      await home.retry()
    }
  })
  // The answer may come between the taps of a double tap.
  return { home, isSending, exchange: useTapOnce(send) }
}

/** As the server says it where its own answer was lost. */
const exchanged = { success: 1, reason: undefined }
