import { MemId } from '@/components/member/MemId'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { isRenewing } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

/** Records what the member agrees to, and puts it into the store. */
export function useAgreement(pingParams?: object) {
  const dispatch = useMemberPayDispatch()
  const mem_id = useMemberPay(state => state.mem_id ?? MemId.Business)
  const pay_offer_type = useMemberPay(state => state.pay_offer_type)
  const cnt = useMemberPay(({ select_offer_item }) => select_offer_item.cnt)

  return {
    isRenewing: useMemberPay(isRenewing),
    agree(is_agreement_checked: boolean) {
      const fields = { is_agreement_checked, mem_id, cnt, pay_offer_type, ...pingParams }
      ping(PingType.Click, { source: PingSource.SelectMemberProtocol, ...fields })
      dispatch({ type: 'ChangeAgreementCheckStatus', payload: is_agreement_checked })
    },
  }
}
