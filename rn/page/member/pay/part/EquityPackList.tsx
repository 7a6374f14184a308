import { useCallback } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import type { EquityItem } from '@/page/member/pay/model/Offer'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { Desc2, renderRichDesc } from '@/page/member/pay/part/SelectedOfferDesc'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }) }))

const none: EquityItem[] = []

/** The packs of the right in front, and what is said of the chosen one. */
export function EquityPackList() {
  const dispatch = useMemberPayDispatch()
  const packs = useMemberPay(({ equity_info, equity_type }) => equity_info[equity_type] ?? none)
  const chosen = useMemberPay(state => state.select_equity_item)
  const choose = useCallback((pack: EquityItem) => dispatch({ type: 'SetEquityItem', payload: pack }), [dispatch])
  return (
    <>
      <Row accessibilityRole="radiogroup">
        {packs.map((pack, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: packs may have the same words
          <OfferItemCard key={`${place} ${pack.title}`} item={pack} isChosen={pack === chosen} onChoose={choose} />
        ))}
      </Row>
      {chosen?.desc ? <Desc2>{renderRichDesc(chosen.desc)}</Desc2> : null}
    </>
  )
}
