import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** The cards offer neither to delete a post nor to hide it, and no anonymous one counts as the member's own. */
export function asReadOnly(feeds: readonly FeedItem[] = []) {
  for (const item of feeds) {
    delete item.config?.can_delete
    delete item.common?.unwill_v2
    // It may come without a block around it.
    const post: Gossip = item.style44 ?? (item as Gossip)
    delete post.is_my_gossip
    delete post.unwill_v2
  }
  return feeds
}
