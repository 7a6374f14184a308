import { useEffect } from 'react'
import useSWR from 'swr'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

/** Whether the member pays with coins. All that ask share it, and whoever begins to ask sets it by the balance. */
export function useIsKelCoin() {
  const { kel_coin_balance = 0 } = useIOSPay()
  const { data: is_kel_coin_balance = false, mutate } = useSWR<boolean>('use_is_kel_coin', null)
  useEffect(() => {
    void mutate(kel_coin_balance > 0, false)
  }, [kel_coin_balance, mutate])
  return {
    is_kel_coin_balance,
    changeIsKelCoinBalance: (isWithCoins: boolean) => mutate(isWithCoins, false),
  }
}
