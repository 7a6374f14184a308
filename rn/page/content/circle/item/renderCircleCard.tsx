/*
 * Turns one entry of a circle's list into the element that draws it. The entry's `card_type` is
 * looked up in a table of components; what the table does not have becomes a carousel if
 * `isBanner` accepts it, and null otherwise.
 */
import type { ComponentType } from 'react'
import { isBanner } from '@/page/content/circle/circleEntryKinds'
import type { CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { CircleBanner, TopBannerCarousel } from '@/page/content/circle/item/CircleBanner'
import type { CircleCardType } from '@/page/content/circle/item/drawsInCircle'
import { KolCard } from '@/page/content/circle/item/KolCard'
import { OneKeyPublishCard } from '@/page/content/circle/item/OneKeyPublishCard'
import { TopicCarouselCard } from '@/page/content/circle/item/TopicCarouselCard'
import { TopTopicCard } from '@/page/content/circle/item/TopTopicCard'
import { TopTopicListCard } from '@/page/content/circle/item/TopTopicListCard'
import { WishAlbumCardCore } from '@/page/content/circle/item/WishAlbumCardCore'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * The `Record` over `CircleCardType` makes the compiler ask for a component for each name in
 * `circleCardTypes`, so a kind added there does not type-check until it has its line here.
 */
const cards: Record<CircleCardType, ComponentType<CircleCardProps>> = {
  top_topic: TopTopicCard,
  top_topic_list: TopTopicListCard,
  topic_card: TopicCarouselCard,
  kol_card: KolCard,
  circle_banner: CircleBanner,
  company_circle_one_key_publish_card: OneKeyPublishCard,
  wish_cards_album: WishAlbumCardCore,
}

/** Draws a card that stands between the posts of a circle, within its `CardPlaceContext`. Nothing for a post. */
export function renderCircleCard(item: FeedItem) {
  // The cast only quiets the compiler: a post may have no `card_type`, and the lookup then gives
  // undefined.
  const Card = cards[(item as { card_type?: CircleCardType }).card_type as CircleCardType]
  if (Card) return <Card feedData={item} />
  return isBanner(item as object) ? <TopBannerCarousel feedData={item} /> : null
}
