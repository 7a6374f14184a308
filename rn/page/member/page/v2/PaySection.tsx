/*
 * Draws the whole purchase form from the state that `PaySectionProvider` publishes, so it has to
 * be rendered inside that provider. Choices are dispatched to the reducer, the price hook answers
 * each new selection with a price, and `useSectionPurchase` turns both into the amount on the
 * button and the purchase behind it. Only the agreement and the question about it are kept here.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, view } from '@/components/parts/Part'
import type { Plan } from '@/page/member/page/v2/newMember'
import { usePaySectionContext } from '@/page/member/page/v2/PaySectionProvider'
import { SectionTitle } from '@/page/member/page/v2/SectionTitle'
import { SkuAddOnSection } from '@/page/member/page/v2/SkuAddOnSection'
import { useMemberPayV2CalcPrice } from '@/page/member/page/v2/useNewMember'
import { useSectionPurchase } from '@/page/member/page/v2/useSectionPurchase'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { PayMethodList } from '@/page/member/pay/PayMethodList'
import { AgreementQuestion } from '@/page/member/pay/part/AgreementQuestion'
import { AgreementRow, AgreementTick, ProtocolLink } from '@/page/member/pay/part/AgreementTick'
import { memberProtocols } from '@/page/member/pay/part/memberProtocols'
import { OfferItemCard } from '@/page/member/pay/part/OfferItemCard'
import { MemberPayV2Styles } from '@/styles/member/MemberPayV2Styles'

const { PaySectionWrap } = MemberPayV2Styles
/**
 * The margin of -16 and the row's padding of 16 cancel out: the first tile starts where it would
 * without them, yet the tiles can scroll 16 further out on both sides.
 */
const { Plans, PlanRow, Choices, Foot, Total } = makeParts(tokens => ({
  Plans: scrollView({ flexGrow: 0, marginHorizontal: -16 }),
  // Tags stand out above their tiles.
  PlanRow: view({ flexDirection: 'row', gap: 8, paddingTop: 8, paddingHorizontal: 16 }),
  Choices: view({}, { locked: { pointerEvents: 'none' } }),
  Foot: view({ marginTop: 20 }),
  Total: text({
    marginBottom: 8,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: tokens['common-secondary'],
  }),
}))

/** Plans, what can be added to them, who takes the money, and the button at the price of it all. */
export const PaySection = observer(function PaySection() {
  // The reducer marks a new selection as loading, and it is this hook's request that ends it.
  // Without the call the button would keep waiting for a price.
  useMemberPayV2CalcPrice()
  const { plan_list, selected_plan_id, selected_addon_ids, pay_type, dispatch } = usePaySectionContext()
  const { price, buy, isBuying } = useSectionPurchase()
  const [hasAgreed, setAgreed] = useState(false)
  const [isAsking, setAsking] = useState(false)
  // Without a chosen plan, or with a plan that names no pay types, this is empty and the whole
  // block of pay methods is left out.
  const payTypes = plan_list.find(({ offer_id }) => offer_id === selected_plan_id)?.pay_type_list ?? []

  const choose = ({ offer_id }: Plan) => {
    // A plan without an id could not be found again in the list, so a tap on it changes nothing.
    if (offer_id !== undefined) dispatch({ type: 'select-plan', payload: offer_id })
  }
  // Consent in the question buys at once, without a second tap on the button. `buy` does not read
  // `hasAgreed`, so it does not matter that the new value is only there at the next render.
  const agree = () => {
    setAgreed(true)
    void buy()
  }
  // The choices are locked while a purchase runs because `isBuying` is looked up by the selection:
  // another plan would mean another key, and the button would wake in the middle of the payment.
  // The button stays disabled until there is a price, and without consent a tap opens the question
  // instead of buying. Tile keys hold the type of the id as well, so that 1 and '1' stay two
  // tiles.
  return (
    <PaySectionWrap>
      <Choices locked={isBuying}>
        <SectionTitle>选择套餐</SectionTitle>
        <Plans horizontal showsHorizontalScrollIndicator={false}>
          <PlanRow accessibilityRole="radiogroup">
            {plan_list.map(plan => (
              <OfferItemCard
                key={`${typeof plan.offer_id} ${plan.offer_id}`}
                item={plan}
                isChosen={plan.offer_id === selected_plan_id}
                onChoose={choose}
              />
            ))}
          </PlanRow>
        </Plans>
        <SkuAddOnSection />
        {payTypes.length > 0 ? (
          <>
            <SectionTitle>支付方式</SectionTitle>
            <PayMethodList
              select_pay_method={pay_type}
              pay_types={payTypes.map(({ pay_type }) => pay_type)}
              onMethodChange={payload => dispatch({ type: 'select-pay-type', payload })}
            />
          </>
        ) : null}
      </Choices>
      <Foot>
        {selected_addon_ids.length > 0 ? <Total>{`已加购 ${selected_addon_ids.length} 项权益`}</Total> : null}
        <Button
          type="button_xl_block_gold_round"
          disabled={price === undefined}
          sending={isBuying}
          onClick={hasAgreed ? buy : () => setAsking(true)}
        >
          {price === undefined ? '正在计算价格…' : `立即支付 ${yuanText(price, 0)}`}
        </Button>
        <AgreementRow>
          <AgreementTick isChecked={hasAgreed} onPress={() => setAgreed(!hasAgreed)} />
          <ProtocolLink protocol={memberProtocols.service} />
        </AgreementRow>
      </Foot>
      <AgreementQuestion
        isShown={isAsking}
        setShown={setAsking}
        protocols={[memberProtocols.service]}
        onAgree={agree}
      />
    </PaySectionWrap>
  )
})
