import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { formatCost } from '@/core/member/formatCost'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { useShopPurchase } from '@/page/member/ios/useShopPurchase'
import { isBeingBought } from '@/page/member/pay/buyMembership'
import { yuanText } from '@/page/member/pay/model/yuanText'

const { Words } = makeParts(() => ({ Words: text({ color: '#754c08' }) }))

/** By which `isBeingBought` knows a purchase of this kind of membership, for however long. */
export const keyOfMembership = (mem_id?: number) => `ios membership ${mem_id}`

interface Props {
  /** Told which kind of membership: another card may be in front by then. */
  onBought?: (mem_id?: number) => void
}

/** Buys the chosen offer of the card in front. */
export const CenterBuyButton = observer(function CenterBuyButton({ onBought }: Props) {
  const { ios_select_mem_info: card, ios_select_offer_item: offer } = useIOSPay()
  const buy = useShopPurchase()
  const key = keyOfMembership(card?.mem_id)
  return (
    <Button
      type="button_xl_block_gold_round"
      disabled={!offer?.product_id}
      sending={isBeingBought(key)}
      onClick={async () => {
        if (await buy(key, offer?.product_id)) onBought?.(card?.mem_id)
      }}
    >
      <Words>{offer ? `立即支付 ${yuanText(formatCost(offer), 0)}` : '立即支付'}</Words>
    </Button>
  )
})
