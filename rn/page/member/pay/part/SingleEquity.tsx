/*
 * Shows the equity pack selected in the pay store as one wide card that is always marked as
 * chosen. Until a pack is selected, only the padded box is drawn.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { costsCoins } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'

const { Box } = makeParts(() => ({ Box: view({ paddingTop: 8 }) }))

/** The one pack on sale. */
export function SingleEquity() {
  const pack = useMemberPay(state => state.select_equity_item)
  const inCoins = useMemberPay(costsCoins)
  return <Box>{pack ? <OfferItemCard item={pack} isChosen isWide inCoins={inCoins} /> : null}</Box>
}
