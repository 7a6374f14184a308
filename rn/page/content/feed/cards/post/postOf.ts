import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getBlockKey } from '@/page/record/feed/getCardType'
import type { PostBlock } from '@/page/record/feed/PostBlock'

/** The post in an item, for the cards of posts: whichever of their designs it has come in. */
export const postOf = (feed: FeedItem) => {
  const key = getBlockKey(feed)
  return key && (feed[key] as PostBlock)
}
