/*
 * Lists the packs that equity_info holds under the current equity_type and writes the description
 * of the chosen one below them. A tap dispatches the pack to the store, and the selection read
 * back from there marks the card, so nothing is kept here.
 */
import { useCallback } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { EquityItem } from '@/page/member/pay/model/Offer'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { offerCell } from '@/page/member/pay/part/offerCell'
import { costsCoins } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { DescParts } from '@/page/member/piece/DescParts'
import { renderRichDesc } from '@/page/member/piece/renderRichDesc'

const { Row } = makeParts(() => ({
  Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: offerCell.gap, rowGap: 16, paddingTop: 12 }),
}))

/**
 * One shared array for a right without packs. A new [] inside the selector would be a different
 * value at each call and look like a change.
 */
const none: EquityItem[] = []

/** The packs of the right in front, and what is said of the chosen one. */
export function EquityPackList() {
  const dispatch = useMemberPayDispatch()
  const packs = useMemberPay(({ equity_info, equity_type }) => equity_info[equity_type] ?? none)
  // Compared with the packs by identity: a card is marked only if this is the very object in the
  // list, not an equal copy.
  const chosen = useMemberPay(state => state.select_equity_item)
  const inCoins = useMemberPay(costsCoins)
  // Keeps its identity while dispatch does, since the cards are memoised and a new function would
  // redraw each of them.
  const choose = useCallback((pack: EquityItem) => dispatch({ type: 'SetEquityItem', payload: pack }), [dispatch])
  return (
    <>
      <Row accessibilityRole="radiogroup">
        {packs.map((pack, place) => (
          <OfferItemCard
            // biome-ignore lint/suspicious/noArrayIndexKey: packs may have the same words
            key={`${place} ${pack.title}`}
            item={pack}
            isChosen={pack === chosen}
            inCoins={inCoins}
            hasDesc={false}
            onChoose={choose}
          />
        ))}
      </Row>
      {chosen?.desc ? <DescParts.Desc2>{renderRichDesc(chosen.desc)}</DescParts.Desc2> : null}
    </>
  )
}
