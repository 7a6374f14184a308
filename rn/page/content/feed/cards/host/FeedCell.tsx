import { type Ref, useImperativeHandle, useRef } from 'react'
import { RenderGuard } from '@/components/page/RenderGuard'
import { FeedCardHost } from '@/page/content/feed/cards/host/FeedCardHost'
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { FeedCardStore } from '@/page/content/feed/cards/stores/FeedCardStore'
import type { CardHandle, ExtraFeedInfo, FeedCardMap } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getCardType } from '@/page/record/feed/getCardType'

export interface FeedCellHandle {
  /** The drawn card. */
  readonly cardRef: CardHandle | null
}

interface Props {
  ref?: Ref<FeedCellHandle>
  /** Some lists hold card stores among their items. */
  feedData: FeedItem | FeedCardStore
  index: number
  feedCardMap: FeedCardMap
  extraFeedInfo?: ExtraFeedInfo
  /** For every card of the list. */
  itemProps?: object
}

/** Draws an item by the card of its style. An item that no card knows takes no room, and one that fails harms no other. */
export function FeedCell({ ref, feedData, index, feedCardMap, extraFeedInfo, itemProps }: Props) {
  const card = useRef<CardHandle>(null)
  useImperativeHandle(
    ref,
    () => ({
      get cardRef() {
        return card.current
      },
    }),
    [],
  )

  if (feedData instanceof FeedCardStore)
    return <FeedCardHost scene={extraFeedInfo?.tab} {...itemProps} ref={card} dataStore={feedData} idx={index} />

  const Card = findCard(feedData, feedCardMap)
  if (!Card) return null
  return (
    <RenderGuard name={`feed_card_${getCardType(feedData)}`} data={feedData}>
      <Card {...itemProps} ref={card} feedData={feedData} position={index} extraFeedInfo={extraFeedInfo} />
    </RenderGuard>
  )
}
