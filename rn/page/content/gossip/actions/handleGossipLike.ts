import { toast_error_handler_with_throw } from '@/core/message/toast_error_handler'
import { fetchGossipLike } from '@/page/content/gossip/api/gossipRequests'
import { sendGossipFeedActionChangedBroadcast } from '@/page/post/actions/gossipNews'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * Likes the post, or takes the like back. Nothing changes before the server has agreed; then every page that shows the
 * post is told, this one too. Fails once its reason has been shown.
 */
export async function handleGossipLike(gossip: Gossip) {
  const mylike = gossip.mylike ? 0 : 1
  const reply = await fetchGossipLike({ gid: gossip.id, like: mylike }).catch(toast_error_handler_with_throw)
  const likes = Math.max(0, (gossip.likes ?? 0) + (mylike ? 1 : -1))
  sendGossipFeedActionChangedBroadcast({ data: { ...gossip, mylike, likes }, action: 'click' })
  return reply
}
