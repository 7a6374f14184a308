import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PaySheet } from '@/page/member/pay/kind/PaySheet'
import { EquityName } from '@/page/member/pay/model/EquityName'
import { EquityPackList } from '@/page/member/pay/part/EquityPackList'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

/** Sells packs of one right. */
export default function EquityModal(props: KindProps) {
  const { equityType = '' } = props
  const dispatch = useMemberPayDispatch()
  const given = useMemberPay(({ equity_title_dict }) => equity_title_dict[equityType])
  const sell = () => {
    dispatch({ type: 'SetPayOfferType', payload: 'equity' })
    dispatch({ type: 'SetEquityType', payload: equityType })
  }
  return (
    <PaySheet {...props} title={`购买${EquityName[equityType] ?? given ?? '权益'}`} sell={sell}>
      <EquityPackList />
      <PayMethodSection />
    </PaySheet>
  )
}
