import type { PageContextValue } from '@/core/page/PageContext'
import { gossipActionChanged, gossipCollected, gossipFollowed } from '@/page/post/actions/gossipBroadcasts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipChange } from '@/page/record/gossip/GossipChange'
import type { GossipId } from '@/page/record/gossip/GossipId'

// What every open page is told of an anonymous post. Each then mends its own copy.

interface ChangedPost {
  data?: Gossip
  /** "click" for a like from a card. */
  action?: string
}

/** The counts and states of the post as they are now. Web pages hear it too: whose it is, is not for them. */
export function sendGossipFeedActionChangedBroadcast({ data: post = {}, action }: ChangedPost) {
  const { id, cmts = 0, mylike, likes = 0, spreads = 0, vote, delete_gossip_vote_status = 0 } = post
  const { attitude_like_cnt, my_selected_cnt, attitude_text, empid, is_excellent_gossip } = post
  gossipActionChanged.send({
    cmts,
    id,
    mylike,
    likes,
    spreads,
    vote,
    attitude_like_cnt,
    my_selected_cnt,
    attitude_text,
    empid,
    action,
    delete_gossip_vote_status,
    is_excellent_gossip,
  } as GossipChange)
}

export const sendGossipCollectBroadcast = ({ id, is_collected }: { id: GossipId; is_collected: number }) =>
  gossipCollected.send({ id, is_collected })

interface FollowedPost {
  id: GossipId
  status: number
  /** Callers name their page. Every page is told. */
  context?: PageContextValue
}

export const sendGossipFollowedBroadcast = ({ id, status }: FollowedPost) => gossipFollowed.send({ id, status })
