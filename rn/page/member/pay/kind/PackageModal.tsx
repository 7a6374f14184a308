import { MemId, MemName } from '@/components/member/MemId'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PaySheet } from '@/page/member/pay/kind/PaySheet'
import { CouponRow } from '@/page/member/pay/part/CouponRow'
import { OfferList } from '@/page/member/pay/part/OfferList'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { SelectedOfferDesc } from '@/page/member/pay/part/SelectedOfferDesc'
import { useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

/** Sells the memberships of one kind. */
export default function PackageModal(props: KindProps) {
  const { mem_id = MemId.Business } = props
  const dispatch = useMemberPayDispatch()
  const sell = () => {
    dispatch({ type: 'SetPayOfferType', payload: '' })
    dispatch({ type: 'SetMemId', payload: mem_id })
  }
  return (
    <PaySheet {...props} title={`开通${MemName[mem_id as MemId] ?? '会员'}`} sell={sell}>
      <OfferList />
      <SelectedOfferDesc />
      <CouponRow />
      <PayMethodSection />
    </PaySheet>
  )
}
