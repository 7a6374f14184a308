/*
 * Passes the benefits of the selected membership from the pay context to the icon list, so they
 * follow the selection. A `ping_name` adds exposure tracking around the same list.
 */
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { BenefitIconList } from '@/page/member/equity/BenefitIconList'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'

/** The benefits of the card in front, on an iPhone's page of memberships. */
export function SelectedMemberBenefits({ ping_name }: { ping_name?: string }) {
  // Without a selected membership the empty object leaves all four undefined, where destructuring
  // undefined would throw.
  const { mem_id, mem_card, equity, equity_title } = useIOSPay().ios_select_mem_info ?? {}
  const list = <BenefitIconList name={mem_card?.name} equity={equity} equity_title={equity_title} />
  if (!ping_name) return list
  return (
    <ExposureTracker event={ping_name} extra={{ mem_id }} once accessibilityRole="none" wrap>
      {list}
    </ExposureTracker>
  )
}
