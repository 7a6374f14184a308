/*
 * Lists the ways to pay that both payMethodsOf and the status in the store allow, a row for each,
 * with the instalment plans below them while HuaBei is chosen. The choice lives in the store; just
 * the unfolding is local. The exported component looks first whether the phone's shop sells, and
 * then draws nothing.
 */
import { useState } from 'react'
import { useTheme } from '@/components/theme/useTheme'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { PayMethod } from '@/page/member/pay/model/payTypes'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { PayMethodRow, payMethodLooks } from '@/page/member/pay/PayMethodRow'
import { HuabeiPlans } from '@/page/member/pay/part/HuabeiPlans'
import { payMethodsOf } from '@/page/member/pay/store/checkPayMethod'
import { isSoldInShop } from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import down from '@/resource/kit/icon/down.png'
import { PayMethodSectionStyles } from '@/styles/member/PayMethodSectionStyles'

const { Container, SelectMore, SelectMoreText, SelectMoreImage } = PayMethodSectionStyles

/** How the member wants to pay, out of what takes the money for the thing in front. The phone's shop leaves no choice. */
export const PayMethodSection = () => (useMemberPay(isSoldInShop) ? null : <PayMethods />)

/**
 * Apart from PayMethodSection, so that its hooks run only while there is a choice. If the shop
 * takes over for a while, the component is unmounted and the list comes back folded.
 */
function PayMethods() {
  const dispatch = useMemberPayDispatch()
  const status = useMemberPay(state => state.pay_method_status)
  const chosen = useMemberPay(state => state.select_pay_method)
  const balance = useMemberPay(state => state.balance)
  const variables = useMemberPay(state => state.variables)
  const { tokens } = useTheme()
  // Wx is the one method that can be folded away, if its switch is '1' and it is not chosen, so
  // the chosen row is never hidden. With the switch on and Balance chosen, Wx gives way to 更多支付方式;
  // a tap there brings it back in its usual place. Nothing sets this to false again.
  const [isUnfolded, setUnfolded] = useState(false)

  // Keeps the order of payMethodsOf and takes out each method whose status is missing or false.
  const allowed = payMethodsOf({ variables }).filter(method => status[method])
  const isFolded = (method: PayMethod) =>
    method === PayMethod.Wx && method !== chosen && variables.KT_33017_wx_pay_move_down === '1' && !isUnfolded
  // A tap on the method already chosen is recorded and dispatched as well.
  const choose = (method: PayMethod) => {
    ping(PingType.Click, { source: PingSource.SelectPayMethod, pay_method: method })
    dispatch({ type: 'SetSelectPayMethod', payload: method })
  }

  // The row for more asks whether an allowed method is folded, so it does not appear for a Wx that
  // could not be used anyway.
  return (
    <Container>
      {allowed
        .filter(method => !isFolded(method))
        .map(method => (
          <PayMethodRow
            key={method}
            look={payMethodLooks[method]}
            isChosen={method === chosen}
            onPress={() => choose(method)}
          >
            {method === PayMethod.Balance ? `（${yuanText(balance, 0)}）` : null}
          </PayMethodRow>
        ))}
      {chosen === PayMethod.HuaBei ? <HuabeiPlans /> : null}
      {allowed.some(isFolded) ? (
        <SelectMore onPress={() => setUnfolded(true)}>
          <SelectMoreText>更多支付方式</SelectMoreText>
          <SelectMoreImage source={down} tintColor={tokens['common-tertiary']} />
        </SelectMore>
      ) : null}
    </Container>
  )
}
