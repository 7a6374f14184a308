/*
 * Loads the post of a page and lays over the answer what has changed since the request began.
 * While it is under way, three broadcasts hand in their changes as functions that work on the
 * reply; afterwards the latest action and follow are looked up by the post's id. The reply is
 * changed in place and then returned.
 */
import { askWithNews } from '@/core/events/askWithNews'
import { hearAll } from '@/core/events/broadcastOf'
import { isSameId } from '@/core/util/isSameId'
import { showFollowed } from '@/page/content/anonymous/detail/followedPost'
import { gossipAuthorFollowed } from '@/page/content/gossip/actions/gossipEvents'
import { type GossipHeader, getDetailHeaderApi } from '@/page/content/gossip/api/getDetailHeaderApi'
import { gossipActionChanged, gossipFollowed, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import { applyGossipChange } from '@/page/record/gossip/GossipChange'

/** The post of a page. What the member does to it meanwhile is newer than the answer. */
export async function askForPost(params: Parameters<typeof getDetailHeaderApi>[0]): Promise<GossipHeader> {
  // Taken before the request goes out. With a request begun at 1000 and answered at 1400, a change
  // sent at 1200 has to count as newer than the answer; a time taken at 1400 would leave it out.
  const asked = Date.now()
  const reply = await askWithNews(
    () => getDetailHeaderApi(params),
    news =>
      hearAll(
        gossipActionChanged.hear(change =>
          news(({ gossip }) => {
            if (gossip && isSameId(gossip.id, change.id)) applyGossipChange(gossip, change)
          }),
        ),
        gossipUpdated.hear(({ id, vote }) =>
          news(({ gossip }) => {
            if (gossip && vote && isSameId(gossip.id, id)) gossip.vote = vote
          }),
        ),
        gossipAuthorFollowed.hear(({ follow, guid }) =>
          news(({ gossip }) => {
            if (gossip?.guid === guid) gossip.follow_author = follow
          }),
        ),
      ),
  )
  const { gossip } = reply
  // Without a post or its id there is nothing to look up by, so the reply goes back as it is.
  if (gossip?.id === undefined) return reply
  // What this page has just sent is still on its way back.
  const change = gossipActionChanged.newsOf(gossip.id, asked)
  if (change) applyGossipChange(gossip, change)
  const follow = gossipFollowed.newsOf(gossip.id, asked)
  if (follow) showFollowed(gossip, follow.status)
  return reply
}
