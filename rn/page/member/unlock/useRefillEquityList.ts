import { isIOS } from '@/core/device/isIOS'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

/** The member's rights, of which `setIosSelectEquity` picks one to buy more of. */
export function useRefillEquityList() {
  const { is_member_info, dispatch } = useIOSPay()
  const all = is_member_info?.mem_info?.equity_list ?? []
  return {
    equity_list: isIOS() ? all.filter(({ type }) => type !== 'coupon') : all,
    setIosSelectEquity(type?: string) {
      const value = all.find(equity => equity.type === type)
      if (value) dispatch?.({ type: 'set-ios-select-equity', payload: { value } })
    },
  }
}
