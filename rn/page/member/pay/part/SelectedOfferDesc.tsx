/*
 * Draws the texts of the offer chosen in the pay store, the light reward in bold ahead of the
 * description, and draws nothing when the offer has neither.
 */
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'
import { DescParts } from '@/page/member/piece/DescParts'
import { renderRichDesc } from '@/page/member/piece/renderRichDesc'

const { Desc2, HighlightBoldText } = DescParts

/** What the chosen offer has beside its months. */
export function SelectedOfferDesc() {
  const { desc, light_reward_desc } = useMemberPay(({ select_offer_item }) => select_offer_item)
  if (!desc && !light_reward_desc) return null
  return (
    <Desc2>
      {light_reward_desc ? <HighlightBoldText>{renderRichDesc(light_reward_desc)}</HighlightBoldText> : null}
      {renderRichDesc(desc)}
    </Desc2>
  )
}
