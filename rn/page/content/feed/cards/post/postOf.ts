import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { getBlockKey } from '@/page/content/feed/model/getCardType'
import type { PostBlock } from '@/page/content/feed/model/PostBlock'

/** The post in an item, for the cards of posts: whichever of their designs it has come in. */
export const postOf = (feed: FeedItem) => {
  const key = getBlockKey(feed)
  return key && (feed[key] as PostBlock)
}
