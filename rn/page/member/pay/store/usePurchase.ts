import { shallowEqual, useStore } from 'react-redux'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { buyInShop, buyMembership, isBeingBought } from '@/page/member/pay/buyMembership'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { getPayTypeByPayMethod, PayMethod } from '@/page/member/pay/model/payTypes'
import { toPay } from '@/page/member/pay/payRequests'
import { type MemberPayState, priceInFront } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

const route = record({ fr: text })

/** What is ordered, as the member sees it. */
const orderOf = (state: MemberPayState) => {
  const { select_offer_item: offer, select_coupon_info, select_pay_method, select_hua_bei, is_google_play } = state
  const { mem_id, cnt, is_auto_renew = 0, auto_renew_preferential, is_student_offer } = offer
  return {
    mem_id,
    cnt,
    is_auto_renew,
    auto_renew_preferential,
    is_student_offer,
    coupon_id: select_coupon_info.id,
    hb_fq_num: select_pay_method === PayMethod.HuaBei ? select_hua_bei?.hb_fq_num : undefined,
    pay_type: getPayTypeByPayMethod(select_pay_method, is_auto_renew ? 1 : 0),
    is_google_play,
  }
}

export interface PurchaseOptions {
  modal_id?: string
  onPaySuccess?: () => void
  /** From the tap to its end: until then the sheet takes no other choice. */
  onBusy?: (isBusy: boolean) => void
}

/** Sells the membership that is chosen in the store. Its reader is an observer. */
export function usePurchase({ modal_id = '', onPaySuccess, onBusy }: PurchaseOptions) {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  const store = useStore<MemberPayState>()
  const dispatch = useMemberPayDispatch()
  const order = useMemberPay(orderOf, shallowEqual)
  const price = useMemberPay(priceInFront)
  const product_id = useMemberPay(({ select_offer_item }) => select_offer_item.product_id)

  const { mem_id, cnt, is_auto_renew, is_student_offer } = order
  const key = toJson([mem_id, cnt, is_auto_renew, is_student_offer])

  async function buy() {
    const fields = { mem_id, cnt, fr }
    ping(PingType.Click, { source: PingSource.BeforeOrder, ...fields })
    onBusy?.(true)
    const isBought = order.is_google_play
      ? await buyInShop({ key, product_id, react_id, fr })
      : await buyMembership({
          key,
          order: () => toPay({ ...order, fr }),
          isWanted: () => store.getState().pay_com_visible[modal_id] !== false,
        })
    onBusy?.(false)
    ping(PingType.Click, { source: isBought ? PingSource.PaySuccess : PingSource.PayError, ...fields })
    if (isBought) onPaySuccess?.()
    // An answer that was lost may have cost money all the same.
    else dispatch({ type: 'RefreshBalance' })
  }

  return { price, buy, canBuy: price !== undefined && mem_id !== undefined, isBuying: isBeingBought(key) }
}
