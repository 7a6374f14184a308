import { toast } from '@/core/message/toast'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { oneAtATime } from '@/page/member/pay/buyMembership'
import type { PaymentFailure } from '@/page/member/pay/nativePayAction'

/** Buys in the phone's shop, once at a time for each `key`. Answers whether it was bought; why not is a toast. */
export function useShopPurchase() {
  const { payAction } = useIOSPay()
  return (key: string, product_id?: string) =>
    oneAtATime(key, async () => {
      if (!payAction) return false
      try {
        await payAction({ product_id })
        return true
      } catch (failure) {
        toast((failure as PaymentFailure).msg)
        return false
      }
    })
}
