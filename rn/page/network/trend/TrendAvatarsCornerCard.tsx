/*
 * Draws faces over at most two lines of words and leaves the headline to the frame's gold corner,
 * which is why the faces are told to start below it.
 */
import { linesOf } from '@/page/network/trend/TrendCardItem'
import { TrendFaces, TrendFrame } from '@/page/network/trend/TrendFrame'
import type { TrendCardProps } from '@/page/network/trend/TrendTracker'
import { trendParts } from '@/page/network/trend/trendParts'

const { Desc12 } = trendParts

export function TrendAvatarsCornerCard(card: TrendCardProps) {
  const { icon_list, text } = linesOf(card.item)
  return (
    <TrendFrame {...card} hasCorner>
      <TrendFaces icon_list={icon_list} belowCorner />
      <Desc12 numberOfLines={2}>{text}</Desc12>
    </TrendFrame>
  )
}
