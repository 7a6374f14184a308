import { RenderGuard } from '@/components/page/RenderGuard'
import type { FeedCardProps } from '@/page/content/feed/cards/FeedCard'
import type { FeedCardMap } from '@/page/content/feed/cards/MainFeedCardMap'
import { getCardType } from '@/page/content/feed/model/getCardType'

interface Props extends FeedCardProps {
  feedCardMap: FeedCardMap
}

/** Draws an item by the card of its style. An item that no card knows takes no room, and one that fails harms no other. */
export function FeedCell({ feedCardMap, ...cardProps }: Props) {
  const type = getCardType(cardProps.feedData)
  const Card = type && feedCardMap[type]
  if (!Card) return null
  return (
    <RenderGuard name={`feed_card_${type}`} data={cardProps.feedData}>
      <Card {...cardProps} />
    </RenderGuard>
  )
}
