import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { PayMethod } from '@/page/member/pay/model/payTypes'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { memberProtocols } from '@/page/member/pay/part/memberProtocols'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { type PurchaseOptions, usePurchase } from '@/page/member/pay/store/usePurchase'
import { ConfirmSheet } from '@/page/member/piece/ConfirmSheet'

/** Buys the chosen membership. It waits from the tap until the payment has failed, or the server has confirmed it. */
export const BuyButton = observer(function BuyButton(options: PurchaseOptions) {
  const dispatch = useMemberPayDispatch()
  const hasAgreed = useMemberPay(state => state.is_agreement_checked)
  const isRenewing = useMemberPay(state => Boolean(state.select_offer_item.is_auto_renew))
  const needsPlan = useMemberPay(
    ({ select_pay_method, select_hua_bei }) => select_pay_method === PayMethod.HuaBei && !select_hua_bei,
  )
  const { price, buy, canBuy, isBuying } = usePurchase(options)
  const [isAsking, setAsking] = useState(false)

  const press = () => {
    ping(PingType.Click, { source: PingSource.PayNow, is_agreement_checked: hasAgreed })
    if (hasAgreed) void buy()
    else setAsking(true)
  }
  const agree = () => {
    setAsking(false)
    dispatch({ type: 'ChangeAgreementCheckStatus', payload: true })
    void buy()
  }
  const titles = [memberProtocols.service, ...(isRenewing ? [memberProtocols.renewal] : [])]
  const label = needsPlan ? '请选择分期' : `立即支付${price === undefined ? '' : ` ${yuanText(price, 0)}`}`

  return (
    <>
      <Button type="button_xl_block_gold_round" disabled={!canBuy || needsPlan} sending={isBuying} onClick={press}>
        {label}
      </Button>
      <ConfirmSheet
        is_show={isAsking}
        changeIsShow={setAsking}
        title="开通前请确认"
        text={`请阅读并同意${titles.map(({ title }) => `《${title}》`).join('和')}`}
        button_length={1}
        ok_text="同意并继续"
        clickOK={agree}
      />
    </>
  )
})
