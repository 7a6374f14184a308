/*
 * Draws a headline over a large number, which has to be a string in the item's middle: an object
 * there leaves the number's line empty.
 */
import { TrendFrame } from '@/page/network/trend/TrendFrame'
import type { TrendCardProps } from '@/page/network/trend/TrendTracker'
import { trendParts } from '@/page/network/trend/trendParts'

const { Title14, NumberTitle24 } = trendParts

export const TrendNumberCard = (card: TrendCardProps) => (
  <TrendFrame {...card}>
    <Title14 numberOfLines={1}>{card.item.top}</Title14>
    <NumberTitle24 numberOfLines={1}>{typeof card.item.middle === 'string' ? card.item.middle : null}</NumberTitle24>
  </TrendFrame>
)
