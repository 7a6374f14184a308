import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import type { Offer } from '@/page/member/pay/model/Offer'
import UpgradeBusinessVipCard from '@/page/member/upsell/UpgradeBusinessVipCard'

/** The discount that can be won for the card in front. Its offers hold until the cards are loaded anew. */
export function CardDiscount({ onSell }: { onSell: () => void }) {
  const { dispatch, member_info_ios_v2, ios_select_mem_info: card } = useIOSPay()
  const { has_discount, lottery_price } = card?.mem_card ?? {}
  if (!has_discount && !lottery_price) return null

  const setOfferList = (offer: Offer[]) => {
    const mem_info = member_info_ios_v2?.mem_info?.map(other => (other === card ? { ...card, offer } : other))
    dispatch?.({ type: 'set-member-info-ios-v2', payload: { value: { ...member_info_ios_v2, mem_info } } })
  }
  return (
    <UpgradeBusinessVipCard
      mem_card={card?.mem_card}
      changeVisible={isVisible => isVisible && onSell()}
      setOfferList={setOfferList}
    />
  )
}
