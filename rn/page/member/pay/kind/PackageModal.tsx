/*
 * Sells one kind of membership in a pay sheet: it supplies title, choices and `sell`, and leaves
 * opening, closing and paying to `PaySheet`.
 */
import { MemId } from '@/components/member/MemId'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PaySheet } from '@/page/member/pay/kind/PaySheet'
import { useGoods } from '@/page/member/pay/kind/useGoods'
import { OfferChoices } from '@/page/member/pay/part/OfferChoices'
import { useSaleTitle } from '@/page/member/pay/useSaleTitle'

/** Sells the memberships of one kind. */
export default function PackageModal(props: KindProps) {
  const { mem_id = MemId.Business } = props
  const { sellMembership } = useGoods()
  // `useSaleTitle` is a hook in the middle of the JSX, so no early return may come before this.
  return (
    <PaySheet {...props} title={useSaleTitle(mem_id)} sell={() => sellMembership(mem_id)}>
      <OfferChoices mem_id={mem_id} />
    </PaySheet>
  )
}
