import { useCallback } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import type { Offer } from '@/page/member/pay/model/Offer'
import { pingOfferClick } from '@/page/member/pay/model/payPings'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { offersOf } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

const { Scroll, Row } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0, marginHorizontal: -16 }),
  Row: view({ flexDirection: 'row', gap: 8, paddingHorizontal: 16 }),
}))

interface TileProps {
  offer: Offer
  onChoose: (offer: Offer) => void
}

/** Another choice redraws two of them. */
function OfferTile({ offer, onChoose }: TileProps) {
  const isChosen = useMemberPay(({ select_offer_item }) => select_offer_item === offer)
  return <OfferItemCard item={offer} isChosen={isChosen} onChoose={onChoose} />
}

/** The memberships of the kind in front, side by side. */
export function OfferList() {
  const dispatch = useMemberPayDispatch()
  const offers = useMemberPay(state => offersOf(state, state.mem_id))
  const choose = useCallback(
    (offer: Offer) => {
      pingOfferClick(offer)
      dispatch({ type: 'SetOfferItem', payload: offer })
    },
    [dispatch],
  )
  return (
    <Scroll horizontal showsHorizontalScrollIndicator={false}>
      <Row accessibilityRole="radiogroup">
        {offers.map((offer, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: offers may have the same words
          <OfferTile key={`${place} ${offer.title}`} offer={offer} onChoose={choose} />
        ))}
      </Row>
    </Scroll>
  )
}
