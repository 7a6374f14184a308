import { memo, type ReactNode, type Ref } from 'react'
import { RenderGuard } from '@/components/page/RenderGuard'
import { isCard } from '@/page/content/anonymous/list/isTargetOf'
import { renderCircleCard } from '@/page/content/circle/item/renderCircleCard'
import { AdInCircle } from '@/page/content/feed/cards/ad/AdEntryCard'
import { FeedCell, type FeedCellHandle } from '@/page/content/feed/cards/host/FeedCell'
import { PostFeedCardMap } from '@/page/content/feed/cards/maps/PostFeedCardMap'
import { GossipListCard } from '@/page/content/gossip/card/GossipListCard'
import type { ExtraFeedInfo, FeedCardMap } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const cards: FeedCardMap = { ...PostFeedCardMap, gossip: GossipListCard, newAdStyle: AdInCircle }

/** Draws what only this circle has beside posts, by its `card_type`. Made outside of the component. */
export type RenderCustomItem = (item: FeedItem, position: number) => ReactNode

interface Props {
  ref?: Ref<FeedCellHandle>
  feedData: FeedItem
  position: number
  renderCustomItem?: RenderCustomItem
  extraFeedInfo?: ExtraFeedInfo
  /** For every card of the list. */
  itemProps?: object
}

/** An entry of a circle's list: a post, a card or an ad. */
export const CircleListItem = memo(function CircleListItem({
  ref,
  feedData,
  position,
  renderCustomItem,
  extraFeedInfo,
  itemProps,
}: Props) {
  const own = renderCustomItem?.(feedData, position) ?? renderCircleCard(feedData)
  if (own) return <RenderGuard name="circle_card">{own}</RenderGuard>
  if (isCard(feedData)) return null
  const given = { ref, index: position, extraFeedInfo, itemProps }
  return <FeedCell {...given} feedData={feedData} feedCardMap={cards} />
})
