import { useRef } from 'react'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { useSending } from '@/core/form/useSending'
import { useRecord } from '@/core/list/useRecord'
import { toast } from '@/core/message/toast'
import { exchange, fetchHomeData, type GrainProduct } from '@/page/growth/grain/grainApi'

/** The balance with what it is good for, and the exchange, after which `onExchanged` runs. */
export function useGrainWallet(onExchanged: () => void) {
  const latest = useRef<Awaited<ReturnType<typeof fetchHomeData>>>(undefined)
  const home = useRecord({
    fetcher: async () => {
      latest.current = await fetchHomeData()
      return latest.current
    },
  })

  const { isSending, send } = useSending(async ({ product_id, price = 0 }: GrainProduct) => {
    const before = latest.current?.kel_particle ?? 0
    const { reason, failure, isRefused } = await tryExchange(product_id)
    // Whatever the answer, the balance is read before anybody exchanges again.
    await home.retry()
    // An answer that was lost may have cost grains all the same.
    const isPaid = failure && price > 0 && (latest.current?.kel_particle ?? before) <= before - price
    if (failure && !isPaid) throw failure
    if (isRefused) return toast(reason || '兑换失败')
    toast('兑换成功')
    kelcoinChanged.send({})
    onExchanged()
  })
  return { home, isSending, exchange: send }
}

const tryExchange = (product_id: number | string) =>
  exchange(product_id).then(
    ({ success = true, reason }) => ({ isRefused: !success, reason, failure: undefined }),
    (failure: unknown) => ({ isRefused: false, reason: undefined, failure }),
  )
