import type { FeedItem } from '@/page/record/feed/FeedItem'
import { feedKey } from '@/page/record/feed/feedIds'

/** Tells whether a post was not heard of before: news of it may come twice, and is counted once. */
export function newPosts() {
  const known = new Set<string>()
  return (post: FeedItem) => {
    const key = String(post.hash || feedKey(post))
    return !known.has(key) && Boolean(known.add(key))
  }
}
