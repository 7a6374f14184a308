/*
 * Turns the state of the pay page into one button, whose label, enabled state and tap follow from
 * the same few facts: whether an instalment plan is lacking, whether coins are lacking and whether
 * the agreement is ticked. The purchase itself belongs to usePurchase; this component decides when
 * to start it. A tap without the agreement opens a question instead, and agreeing there ticks the
 * box in the store and buys in one go.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { PayMethod } from '@/page/member/pay/model/payTypes'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { AgreementQuestion } from '@/page/member/pay/part/AgreementQuestion'
import { memberProtocols } from '@/page/member/pay/part/memberProtocols'
import { isRenewing, isSoldInShop, type MemberPayState } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { type PurchaseOptions, usePurchase } from '@/page/member/pay/store/usePurchase'

interface Props extends PurchaseOptions {
  /** Closes what the button stands in: the host sells coins over the page. */
  onLeave?: () => void
}

/**
 * HuaBei is the one method that needs a second choice. A sale through the phone's shop is exempt,
 * whatever method is still selected in the state.
 */
const needsPlan = (state: MemberPayState) =>
  state.select_pay_method === PayMethod.HuaBei && !state.select_hua_bei && !isSoldInShop(state)

/** Buys what is chosen. It waits from the tap until the payment has failed, or the server has confirmed it. */
export const BuyButton = observer(function BuyButton({ onLeave, ...options }: Props) {
  const dispatch = useMemberPayDispatch()
  const hasAgreed = useMemberPay(state => state.is_agreement_checked)
  const renews = useMemberPay(isRenewing)
  const lacksPlan = useMemberPay(needsPlan)
  const { price, buy, canBuy, isBuying, inCoins, lacksCoins, buyCoins } = usePurchase(options)
  /** Nothing until it has been asked. */
  const [isAsking, setAsking] = useState<boolean>()

  // Lacking coins is looked at before the agreement, so a member who must buy coins first is not
  // asked to agree yet. onLeave runs before buyCoins, so that the host is told to close before
  // coins are sold.
  const press = () => {
    ping(PingType.Click, { source: PingSource.PayNow, is_agreement_checked: hasAgreed })
    if (lacksCoins) {
      onLeave?.()
      buyCoins()
    } else if (hasAgreed) void buy()
    else setAsking(true)
  }
  // Calls buy itself rather than press: hasAgreed in this render is still false, so press would
  // only ask again.
  const agree = () => {
    dispatch({ type: 'ChangeAgreementCheckStatus', payload: true })
    void buy()
  }
  // Tested against undefined, so a price of 0 is still written. A price of 30 in coins gives 立即支付
  // 30栖点, and an unknown price leaves the bare words.
  const priceText = price === undefined ? '' : inCoins ? ` ${price}栖点` : ` ${yuanText(price, 0)}`
  const label = lacksPlan ? '请选择分期' : lacksCoins ? '栖点不足，去充值' : `立即支付${priceText}`

  return (
    <>
      <Button type="button_xl_block_gold_round" disabled={!canBuy || lacksPlan} sending={isBuying} onClick={press}>
        {label}
      </Button>
      {isAsking === undefined ? null : (
        <AgreementQuestion
          isShown={isAsking}
          setShown={setAsking}
          protocols={[memberProtocols.service, ...(renews ? [memberProtocols.renewal] : [])]}
          onAgree={agree}
        />
      )}
    </>
  )
})
