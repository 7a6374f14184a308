/*
 * Prepares the shared pay store for one of three sales: a membership, the single right in the
 * popup, or packs of one kind of right. The offer type goes in first, empty for a membership and
 * 'equity' otherwise, and what is sold follows.
 */
import { useStore } from 'react-redux'
import { isIOS } from '@/core/device/isIOS'
import type { MemberPayState } from '@/page/member/pay/store/MemberPayState'
import { useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { packOf } from '@/page/member/pay/store/refreshVipCenterPopup'

/** What a pay component puts into the store of its page once it sells. */
export function useGoods() {
  const store = useStore<MemberPayState>()
  const dispatch = useMemberPayDispatch()
  return {
    sellMembership(mem_id: number) {
      dispatch({ type: 'SetPayOfferType', payload: '' })
      dispatch({ type: 'SetMemId', payload: mem_id })
    },
    /** The right that the member centre offers at once. */
    sellPopup() {
      dispatch({ type: 'SetPayOfferType', payload: 'equity' })
      // Read at the moment of the call, so a popup that reached the store after the last render
      // still counts.
      const { vip_center_popup: popup } = store.getState()
      const equity_type = popup?.payment?.equity_type
      // Without an `equity_type` this dispatch is left out, and an item set earlier stays as it
      // was.
      if (equity_type) dispatch({ type: 'SetSingleEquityItem', payload: { equity_type, item: packOf(popup) } })
      if (isIOS()) dispatch({ type: 'RefreshKelnCoinBalance' })
    },
    sellPacks(equity_type: string) {
      dispatch({ type: 'SetPayOfferType', payload: 'equity' })
      dispatch({ type: 'SetEquityType', payload: equity_type })
      if (isIOS()) dispatch({ type: 'RefreshKelnCoinBalance' })
    },
  }
}
