import type { FeedItem } from '@/page/content/feed/model/FeedItem'

/** The key of an item in lists: the client's hash while a post has one, else its kind and id. */
export function getItemKey({ hash, id, style1 }: FeedItem) {
  if (Number(hash)) return String(hash)
  return `${style1 ? 'feed' : 'gossip'}_${id}`
}
