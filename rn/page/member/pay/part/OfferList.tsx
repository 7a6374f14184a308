/*
 * Lays the offers of one kind side by side in a horizontal scroller and records what is seen and
 * tapped. A tap is recorded, then dispatched as the new choice. Each tile asks the store for
 * itself whether it is the chosen one, so the list need not subscribe to the choice. When the
 * content gets its size, the list scrolls to the chosen offer.
 */
import { useCallback, useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useStore } from 'react-redux'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, view } from '@/components/parts/Part'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import type { Offer } from '@/page/member/pay/model/Offer'
import { offerFields, pingOfferClick } from '@/page/member/pay/model/payPings'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { offerCell } from '@/page/member/pay/part/offerCell'
import { type MemberPayState, offersOf } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

/**
 * The negative margin lets the scroller reach past the page's side padding, and the row puts the
 * same amount back inside. The first card thus lines up with the rest of the page, while cards
 * slide out to the edge. Both must use offerCell.side.
 */
const { Scroll, Row } = makeParts(() => ({
  Scroll: scrollView({ flexGrow: 0, marginHorizontal: -offerCell.side }),
  // Badges lie over the upper edge.
  Row: view({ flexDirection: 'row', gap: offerCell.gap, paddingTop: 12, paddingHorizontal: offerCell.side }),
}))

/**
 * From the left edge of one card to that of the next: with a width of 100 and a gap of 8 it would
 * be 108.
 */
const step = offerCell.width + offerCell.gap

const route = record({ fr: text })

/**
 * place counts from 0. Together with mem_id it makes the exposure key, so another offer in the
 * same place of the same kind has the same key.
 */
interface TileProps {
  offer: Offer
  place: number
  mem_id?: number
  onChoose: (offer: Offer) => void
}

/** Another choice redraws two of them. */
function OfferTile({ offer, place, mem_id, onChoose }: TileProps) {
  // Compared by identity, so the store must hold the very object from the list. The selector gives
  // a boolean, which changes just for the tile that loses the choice and the one that gets it.
  const isChosen = useMemberPay(({ select_offer_item }) => select_offer_item === offer)
  const { fr } = useRoute(route)
  return (
    <ExposureTracker
      event="member_pay_page.offer"
      click={false}
      once
      exposureKey={`${mem_id} ${place}`}
      extra={offerFields(offer, { place, isChosen, mem_id, fr })}
    >
      <OfferItemCard item={offer} isChosen={isChosen} onChoose={onChoose} hasDesc={false} />
    </ExposureTracker>
  )
}

interface Props {
  /** The kind in front where the caller gives none. */
  mem_id?: number
}

/** The memberships of one kind, side by side. */
export function OfferList(props: Props) {
  const dispatch = useMemberPayDispatch()
  // A kind given by the caller wins, even 0, as ?? falls back to the store only for a missing one.
  const mem_id = useMemberPay(state => props.mem_id ?? state.mem_id)
  const offers = useMemberPay(state => offersOf(state, mem_id))
  // Must stay the same function between renders, or each memoised card would be drawn again along
  // with the list.
  const choose = useCallback(
    (offer: Offer) => {
      pingOfferClick(offer)
      dispatch({ type: 'SetOfferItem', payload: offer })
    },
    [dispatch],
  )

  const scroll = useRef<ScrollView>(null)
  // The store itself, not a subscription: showChosen needs the choice at the moment of measuring,
  // and a later choice should not redraw the list.
  const store = useStore<MemberPayState>()
  /** What is chosen from the beginning may lie beyond the edge. */
  const showChosen = () => {
    // Brings the card before the chosen one to the left edge, so that it shows there is more on
    // that side. Place 3 scrolls to 2 steps. Places 0 and 1 stay at the start, and so does -1,
    // when the choice is not in this list.
    const place = offers.indexOf(store.getState().select_offer_item)
    scroll.current?.scrollTo({ x: Math.max(0, place - 1) * step, animated: false })
  }

  return (
    <Scroll ref={scroll} horizontal showsHorizontalScrollIndicator={false} onContentSizeChange={showChosen}>
      <Row accessibilityRole="radiogroup">
        {offers.map((offer, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: offers may have the same words
          <OfferTile key={`${place} ${offer.title}`} offer={offer} place={place} mem_id={mem_id} onChoose={choose} />
        ))}
      </Row>
    </Scroll>
  )
}
