/*
 * Draws a small logo beside a one-line title, with at most two bold lines under them, and leaves
 * the headline to the frame's gold corner. Without an icon no gap is kept, so the title starts at
 * the left.
 */
import { linesOf } from '@/page/network/trend/TrendCardItem'
import { TrendFrame } from '@/page/network/trend/TrendFrame'
import type { TrendCardProps } from '@/page/network/trend/TrendTracker'
import { trendParts } from '@/page/network/trend/trendParts'

const { LeftLogoRightTextWrap, LeftLogo20, Title12, Title14 } = trendParts

export function TrendLogoCornerCard(card: TrendCardProps) {
  const { icon, title, text } = linesOf(card.item)
  return (
    <TrendFrame {...card} hasCorner hasBoldFoot>
      <LeftLogoRightTextWrap>
        {icon ? <LeftLogo20 source={{ uri: icon }} /> : null}
        <Title12 numberOfLines={1}>{title}</Title12>
      </LeftLogoRightTextWrap>
      <Title14 bold numberOfLines={2}>
        {text}
      </Title14>
    </TrendFrame>
  )
}
