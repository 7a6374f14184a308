/*
 * Fills a pay sheet with the packs of one right and the ways to pay. The sheet gets `sell` as a
 * callback, so opening it, not drawing it, puts the packs into the store.
 */
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PaySheet } from '@/page/member/pay/kind/PaySheet'
import { useGoods } from '@/page/member/pay/kind/useGoods'
import { EquityName } from '@/page/member/pay/model/EquityName'
import { EquityPackList } from '@/page/member/pay/part/EquityPackList'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

/** Sells packs of one right. */
export default function EquityModal(props: KindProps) {
  const { equityType = '' } = props
  const { sellPacks } = useGoods()
  // The store's title serves rights that `EquityName` lacks.
  const given = useMemberPay(({ equity_title_dict }) => equity_title_dict[equityType])
  return (
    <PaySheet {...props} title={`购买${EquityName[equityType] ?? given ?? '权益'}`} sell={() => sellPacks(equityType)}>
      <EquityPackList />
      <PayMethodSection />
    </PaySheet>
  )
}
