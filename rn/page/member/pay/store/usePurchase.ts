import { shallowEqual, useStore } from 'react-redux'
import { equityBought } from '@/core/events/equityBought'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { buyInShop, buyMembership, isBeingBought } from '@/page/member/pay/buyMembership'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { equityPay, toPay } from '@/page/member/pay/payRequests'
import { itemInFront, type MemberPayState, priceInFront } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { keyOfOrder, orderOf } from '@/page/member/pay/store/orderOf'

const route = record({ fr: text })

const sources = {
  membership: [PingSource.BeforeOrder, PingSource.PaySuccess, PingSource.PayError],
  equity: [PingSource.BeforeEquityOrder, PingSource.PayEquitySuccess, PingSource.PayEquityError],
} as const

export interface PurchaseOptions {
  modal_id?: string
  onPaySuccess?: () => void
  /** From the tap to its end: until then the sheet takes no other choice. */
  onBusy?: (isBusy: boolean) => void
}

/** Sells what is chosen in the store. Its reader is an observer. */
export function usePurchase({ modal_id = '', onPaySuccess, onBusy }: PurchaseOptions) {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  const store = useStore<MemberPayState>()
  const dispatch = useMemberPayDispatch()
  const isEquity = useMemberPay(state => state.pay_offer_type === 'equity')
  const order = useMemberPay(orderOf, shallowEqual)
  const price = useMemberPay(priceInFront)
  const product_id = useMemberPay(state => itemInFront(state).product_id)
  const inShop = useMemberPay(state => Boolean(state.is_google_play))
  const key = keyOfOrder(order)

  async function buy() {
    const [before, success, error] = sources[isEquity ? 'equity' : 'membership']
    const { mem_id, cnt, equity_type, equity_cnt } = order
    const tell = (source: PingSource) =>
      ping(PingType.Click, { source, fr, ...(isEquity ? { equity_type, equity_cnt } : { mem_id, cnt }) })
    tell(before)
    onBusy?.(true)
    const isBought = inShop
      ? await buyInShop({ key, product_id, react_id, fr })
      : await buyMembership({
          key,
          order: () => (isEquity ? equityPay : toPay)({ ...order, fr }),
          isWanted: () => store.getState().pay_com_visible[modal_id] !== false,
          // The server confirms memberships alone.
          tellAtOnce: isEquity ? () => equityBought.send({ equity_type }) : undefined,
        })
    onBusy?.(false)
    tell(isBought ? success : error)
    if (isBought) onPaySuccess?.()
    // An answer that was lost may have cost money all the same.
    else dispatch({ type: 'RefreshBalance' })
  }

  return { price, buy, canBuy: price !== undefined, isBuying: isBeingBought(key) }
}
