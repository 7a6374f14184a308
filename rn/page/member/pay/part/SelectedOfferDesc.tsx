import { Fragment } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import type { RichDesc } from '@/page/member/pay/model/Offer'
import { useMemberPay } from '@/page/member/pay/store/memberPayStore'
import { memberColor } from '@/styles/member/memberColor'

/** How offers are described. */
export const { Desc, Desc2, HighlightBoldText } = makeParts((tokens, isDark) => ({
  Desc: text({ fontSize: 12, fontWeight: '600', color: tokens['common-text-white'] }),
  Desc2: text({ marginTop: 12, fontSize: 13, lineHeight: 19, color: tokens['common-primary'] }),
  HighlightBoldText: text({ fontWeight: 'bold', color: isDark ? memberColor.champagne : memberColor.gold }),
}))

/** Draws a description, with what is highlighted in it. */
export function renderRichDesc(desc?: RichDesc) {
  if (typeof desc !== 'object') return desc || null
  const runs = 'text' in desc || !Array.isArray(desc) ? [desc as { text?: string }] : desc
  return runs.map(({ text, is_highlight }: { text?: string; is_highlight?: boolean | number }, place) => {
    if (!text) return null
    const key = `${place} ${text}`
    return is_highlight ? (
      <HighlightBoldText key={key}>{text}</HighlightBoldText>
    ) : (
      <Fragment key={key}>{text}</Fragment>
    )
  })
}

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
