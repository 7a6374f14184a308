/*
 * Shows the offers of one membership kind inline, with price and button beneath, or a loader in
 * their place. It puts its goods into the store that the page shares, while `PayFoot` reports a
 * running purchase back through `onBusy`, which locks the choices. The caller is told whenever the
 * list appears or disappears.
 */
import { useEffect, useState } from 'react'
import { MemId } from '@/components/member/MemId'
import { BlockLoader } from '@/components/page/BlockLoader'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PayFoot } from '@/page/member/pay/kind/PayFoot'
import { useGoods } from '@/page/member/pay/kind/useGoods'
import { thePage, useSelling } from '@/page/member/pay/kind/usePayModal'
import { OfferChoices } from '@/page/member/pay/part/OfferChoices'
import { offersOf } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

const { Choices } = makeParts(() => ({ Choices: view({}, { locked: { pointerEvents: 'none' } }) }))

/** Sells the memberships of one kind within a page. */
export default function PackageList(props: KindProps) {
  const { mem_id = MemId.Business, modal_id, status, reload, onHideOfferList, onPaySuccess } = props
  const { sellMembership } = useGoods()
  useSelling(thePage, () => sellMembership(mem_id))
  const [isBusy, setBusy] = useState(false)

  // Looks at this kind's own offers, not at the price in front, since a sheet over the page can
  // put its own goods there.
  const isEmpty = useMemberPay(state => offersOf(state, mem_id).length === 0)
  const shown = status === 'success' && isEmpty ? 'empty' : status
  const isHidden = shown !== 'success'
  // The effect below runs for `isHidden` alone, so a caller that hands over a new function at each
  // render isn't told again.
  const tell = useEffectEvent(() => {
    onHideOfferList?.(isHidden)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change is told
  useEffect(() => tell(), [isHidden])

  // Stands after all hooks, which have to run in the same order whether the list is hidden or not.
  if (isHidden) return <BlockLoader status={shown} emptyText="暂无可购买的套餐" onErrorClick={reload} />
  return (
    <>
      <Choices locked={isBusy}>
        <OfferChoices mem_id={mem_id} />
      </Choices>
      <PayFoot modal_id={modal_id} onPaySuccess={onPaySuccess} onBusy={setBusy} />
    </>
  )
}
