/*
 * The gold button that buys the chosen pack; `useEquityBuyAction` supplies its text, its action
 * and whether buying is possible.
 */
import { observer } from 'mobx-react-lite'
import { Button } from '@/components/button/Button'
import { scaleSize } from '@/components/scale/design750'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useEquityBuyAction } from '@/page/member/ios/equity/useEquityBuyAction'
import { isBeingBought } from '@/page/member/pay/buyMembership'

export const EquityBuyButton = observer(function EquityBuyButton() {
  // `key` names this purchase in `isBeingBought`, which is read during render so that the observer
  // can redraw the button as a purchase starts or ends.
  const { buy_button_text, buy, canBuy, key } = useEquityBuyAction()
  return (
    <Button
      type="button_xl_block_gold_round"
      style={confirm}
      disabled={!canBuy}
      sending={isBeingBought(key)}
      onClick={useTapOnce(buy)}
    >
      {buy_button_text}
    </Button>
  )
})

const confirm = { alignSelf: 'center', width: 200, marginTop: scaleSize(48), marginBottom: scaleSize(16) } as const
