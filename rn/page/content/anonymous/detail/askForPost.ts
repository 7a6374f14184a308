import { askWithNews } from '@/core/events/askWithNews'
import { hearAll } from '@/core/events/broadcastOf'
import { isSameId } from '@/core/util/isSameId'
import { type GossipHeader, getDetailHeaderApi } from '@/page/content/gossip/api/getDetailHeaderApi'
import { gossipActionChanged, gossipUpdated } from '@/page/content/post/actions/gossipBroadcasts'
import { applyGossipChange } from '@/page/content/record/gossip/GossipChange'

/** The post of a page. What the member does to it meanwhile is newer than the answer. */
export async function askForPost(params: Parameters<typeof getDetailHeaderApi>[0]): Promise<GossipHeader> {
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
      ),
  )
  const { gossip } = reply
  // What this page has just sent is still on its way back.
  const change = gossip?.id === undefined ? undefined : gossipActionChanged.newsOf(gossip.id, asked)
  if (gossip && change) applyGossipChange(gossip, change)
  return reply
}
