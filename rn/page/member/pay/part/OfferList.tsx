import { useCallback, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useStore } from 'react-redux'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import type { Offer } from '@/page/member/pay/model/Offer'
import { pingOfferClick } from '@/page/member/pay/model/payPings'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { type MemberPayState, offersOf } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

const { Scroll, Row } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0, marginHorizontal: -16 }),
  Row: view({ flexDirection: 'row', gap: 8, paddingHorizontal: 16 }),
}))

/** With the gap behind it. */
const tileWidth = 116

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

  const scroll = useRef<ScrollView>(null)
  const store = useStore<MemberPayState>()
  /** What is chosen from the beginning may lie beyond the edge. */
  const showChosen = () => {
    const place = offers.indexOf(store.getState().select_offer_item)
    scroll.current?.scrollTo({ x: Math.max(0, place - 1) * tileWidth, animated: false })
  }

  return (
    <Scroll ref={scroll} horizontal showsHorizontalScrollIndicator={false} onContentSizeChange={showChosen}>
      <Row accessibilityRole="radiogroup">
        {offers.map((offer, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: offers may have the same words
          <OfferTile key={`${place} ${offer.title}`} offer={offer} onChoose={choose} />
        ))}
      </Row>
    </Scroll>
  )
}
