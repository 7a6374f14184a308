import { plainReq } from '@/core/config/routeFields'
import { toast } from '@/core/message/toast'
import type { PageContextValue } from '@/core/page/PageContext'
import { err_to_msg } from '@/core/request/RequestError'
import { castVote, type GossipVoteParams, takeVoteBack } from '@/page/content/gossip/api/gossipRequests'
import { gossipUpdated } from '@/page/content/post/actions/gossipBroadcasts'
import type { Gossip } from '@/page/content/record/gossip/Gossip'
import type { VoteBlock } from '@/page/content/record/gossip/VoteBlock'

interface Ballot extends GossipVoteParams {
  gossip: Gossip
  context: PageContextValue
}

/** The poll of an anonymous post: each vote is told to every page that shows it. Fails once its reason has been shown. */
export const GossipVote = {
  vote: (ballot: Ballot) => send(castVote, ballot),
  cancelVote: (ballot: Ballot) => send(takeVoteBack, ballot),
  broadcastVote: (gossip: Gossip) => gossipUpdated.send(gossip),
}

async function send(ask: typeof castVote, { gossip, context, ...params }: Ballot) {
  const { auth_info, req } = context
  const { id: gid, egid } = gossip
  try {
    const reply = await ask({ ...plainReq(req), ...auth_info, ...params, egid, gid })
    GossipVote.broadcastVote({ ...gossip, vote: withoutResult(reply) })
  } catch (error) {
    toast(err_to_msg(error, '网络异常'))
    throw error
  }
}

const withoutResult = ({ result, ...vote }: VoteBlock & { result?: unknown }): VoteBlock => vote
