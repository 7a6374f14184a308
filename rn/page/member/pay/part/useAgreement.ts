/*
 * Gives agreement controls whether the purchase renews and a function that records a tick or
 * untick before storing it.
 */
import { useStore } from 'react-redux'
import { MemId } from '@/components/member/MemId'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { isRenewing, type MemberPayState } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

/** Records what the member agrees to, and puts it into the store. */
export function useAgreement(pingParams?: object) {
  const dispatch = useMemberPayDispatch()
  const store = useStore<MemberPayState>()

  return {
    isRenewing: useMemberPay(isRenewing),
    agree(is_agreement_checked: boolean) {
      // Read at the moment of the tap, so the record has the current offer without the component
      // subscribing to these fields.
      const { mem_id = MemId.Business, pay_offer_type, select_offer_item } = store.getState()
      // `pingParams` is spread last, so the caller's values replace fields of the same name.
      const fields = { is_agreement_checked, mem_id, cnt: select_offer_item.cnt, pay_offer_type, ...pingParams }
      ping(PingType.Click, { source: PingSource.SelectMemberProtocol, ...fields })
      dispatch({ type: 'ChangeAgreementCheckStatus', payload: is_agreement_checked })
    },
  }
}
