import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** The post of a rating: the block of the item, or an anonymous one itself. */
export function ratingIn(item: FeedItem) {
  const { company_review_detail: review = {}, tag, text } = item.style1 ?? (item as Gossip)
  return { review, icon: (tag as { icon?: string } | undefined)?.icon, text }
}
