import type { VipCard } from '@/page/member/ios/VipCard'
import type { Offer } from '@/page/member/pay/model/Offer'

interface Props {
  mem_card?: VipCard['mem_card']
  /** Opens what the page sells in. */
  changeVisible?: (isVisible: boolean) => void
  /** What that sells instead, until the page has loaded anew. */
  setOfferList?: (offers: Offer[]) => void
}

/** A discount for business members that can be won, or was. */
export default function UpgradeBusinessVipCard(_props: Props) {
  return null
}
