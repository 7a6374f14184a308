/*
 * Draws a headline, a row of faces and one line of words. Where the item's middle is a bare
 * string, linesOf answers an empty object and faces and words stay empty.
 */
import { linesOf } from '@/page/network/trend/TrendCardItem'
import { TrendFaces, TrendFrame } from '@/page/network/trend/TrendFrame'
import type { TrendCardProps } from '@/page/network/trend/TrendTracker'
import { trendParts } from '@/page/network/trend/trendParts'

const { Title14, Desc12 } = trendParts

export function TrendAvatarsCard(card: TrendCardProps) {
  const { icon_list, text } = linesOf(card.item)
  return (
    <TrendFrame {...card}>
      <Title14>{card.item.top}</Title14>
      <TrendFaces icon_list={icon_list} />
      <Desc12 numberOfLines={1}>{text}</Desc12>
    </TrendFrame>
  )
}
