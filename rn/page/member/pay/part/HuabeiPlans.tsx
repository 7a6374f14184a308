import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable } from '@/components/parts/Part'
import { yuanText } from '@/page/member/pay/model/yuanText'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { useHuaBei } from '@/page/member/pay/store/useHuaBei'

const { Plans, Plan, Amount, Fee } = makeParts((tokens, isDark) => ({
  Plans: scrollView({ flexGrow: 0 }),
  Plan: touchable(
    {
      marginRight: 8,
      paddingVertical: 8,
      paddingHorizontal: 12,
      borderRadius: 6,
      borderWidth: 1,
      borderColor: 'transparent',
      backgroundColor: isDark ? tokens['tag-gray-bg'] : '#FCF8F1',
    },
    { chosen: { borderColor: '#e2bb7c', backgroundColor: isDark ? 'rgba(237, 205, 159, 0.12)' : '#fef7ee' } },
  ),
  Amount: text({ fontSize: 14, lineHeight: 20, fontWeight: '600', color: tokens['common-primary'] }),
  Fee: text({ fontSize: 11, lineHeight: 16, color: tokens['common-secondary'] }),
}))

/** The instalments to choose from. */
export function HuabeiPlans() {
  const dispatch = useMemberPayDispatch()
  const select_offer_item = useMemberPay(state => state.select_offer_item)
  const select_coupon_info = useMemberPay(state => state.select_coupon_info)
  const select_hua_bei = useMemberPay(state => state.select_hua_bei)
  const { hb_fq_list, selectHuabei } = useHuaBei({ dispatch, select_offer_item, select_coupon_info, select_hua_bei })
  return (
    <Plans horizontal showsHorizontalScrollIndicator={false}>
      {hb_fq_list.map(({ selected, ...plan }) => (
        <Plan
          key={plan.hb_fq_num}
          accessibilityRole="radio"
          accessibilityState={{ checked: selected }}
          chosen={selected}
          onPress={() => selectHuabei(plan)}
        >
          <Amount>{`${yuanText(plan.eachPrin ?? 0, 0)} × ${plan.hb_fq_num}期`}</Amount>
          <Fee>{plan.desc}</Fee>
        </Plan>
      ))}
    </Plans>
  )
}
