import { CouponRow } from '@/page/member/pay/part/CouponRow'
import { OfferList } from '@/page/member/pay/part/OfferList'
import { PayMethodSection } from '@/page/member/pay/part/PayMethodSection'
import { SelectedOfferDesc } from '@/page/member/pay/part/SelectedOfferDesc'

/** All that is to be chosen for a membership of that kind. */
export const OfferChoices = ({ mem_id }: { mem_id: number }) => (
  <>
    <OfferList mem_id={mem_id} />
    <SelectedOfferDesc />
    <CouponRow />
    <PayMethodSection />
  </>
)
