import type { FeedItem } from '@/page/record/feed/FeedItem'

type Keyed = Pick<FeedItem, 'hash' | 'id' | 'style1'>

/** The key of an item in lists: the client's hash while a post has one, else its kind and id. */
export function getItemKey({ hash, id, style1 }: Keyed) {
  if (hash && Number(hash)) return hash
  return `${style1 ? 'feed' : 'gossip'}_${id}`
}

/** The same on the pages about jobs and topics, where any hash names an item. */
export const getJobItemKey = (item: Keyed) => (item.hash && Number(item.hash) !== 0 ? item.hash : getItemKey(item))

/** Names a share, or a new post until the server gives it an id. */
export const generateFeedHash = () => Date.now() + Math.floor(Math.random() * 1_000_000)
