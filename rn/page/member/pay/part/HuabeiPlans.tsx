/*
 * Draws the instalment plans as a group of radio tiles. The offer, the coupon and the chosen plan
 * go from the store into useHuaBei, which gives back the plans with their marks and the function
 * that chooses one. The component keeps no state of its own.
 */
import { yuanText } from '@/page/member/pay/model/yuanText'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { useHuaBei } from '@/page/member/pay/store/useHuaBei'
import { HuabeiPlanStyles } from '@/styles/member/HuabeiPlanStyles'

const {
  HuaBeiSelectGroupStyle: Plans,
  HuaBeiSelectItemGroupStyle: Row,
  HuaBeiSelectItemStyle: Plan,
  HuaBeiSelectItemTitleStyle: Amount,
  HuaBeiSelectItemDescStyle: Fee,
} = HuabeiPlanStyles

/** The instalments to choose from. */
export function HuabeiPlans() {
  const dispatch = useMemberPayDispatch()
  const select_offer_item = useMemberPay(state => state.select_offer_item)
  const select_coupon_info = useMemberPay(state => state.select_coupon_info)
  const select_hua_bei = useMemberPay(state => state.select_hua_bei)
  // The selected flag is split off each plan below, so selectHuabei gets the plan without it. A
  // plan with hb_fq_num 3 reads the text of eachPrin followed by × 3期, and a missing eachPrin
  // counts as 0. hb_fq_num is also the key, so it must be unique within the list.
  const { hb_fq_list, selectHuabei } = useHuaBei({ dispatch, select_offer_item, select_coupon_info, select_hua_bei })
  return (
    <Plans>
      <Row accessibilityRole="radiogroup">
        {hb_fq_list.map(({ selected, ...plan }) => (
          <Plan
            key={plan.hb_fq_num}
            accessibilityRole="radio"
            accessibilityState={{ checked: selected }}
            chosen={selected}
            onPress={() => selectHuabei(plan)}
          >
            <Amount>
              {yuanText(plan.eachPrin ?? 0, 0)}
              <Amount unit>{` × ${plan.hb_fq_num}期`}</Amount>
            </Amount>
            <Fee>{plan.desc}</Fee>
          </Plan>
        ))}
      </Row>
    </Plans>
  )
}
