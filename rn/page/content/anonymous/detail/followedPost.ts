import { changeRecord } from '@/core/store/sharedRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** The member follows the post with `status` 1, no longer with 0. */
export function takeFollow(post: Gossip, status: number) {
  const follow_count = Math.max(0, (post.follow_count ?? 0) + (status ? 1 : -1))
  changeRecord(post, () => Object.assign(post, { follow_count, followed: status }))
}

/** The same for news: other pages tell it, and so does what this one has sent. */
export function showFollowed(post: Gossip, status = 0) {
  if (Boolean(post.followed) !== Boolean(status)) takeFollow(post, status)
}
