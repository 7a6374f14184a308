import { plainReq } from '@/core/config/routeFields'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { type GossipHeader, getDetailHeaderApi } from '@/page/content/gossip/api/getDetailHeaderApi'
import { castVote, type GossipVoteParams, takeVoteBack } from '@/page/content/gossip/api/gossipRequests'
import { gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { pollIn } from '@/page/record/gossip/VoteBlock'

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
    const vote = await pollAfter(reply, gossip)
    if (vote) GossipVote.broadcastVote({ ...gossip, vote })
  } catch (error) {
    toast_error_handler(error, '网络异常')
    throw error
  }
}

/** The poll after a vote. Where the answer does not bring it, it is asked for; nothing when it stays unknown. */
export async function pollAfter(reply: object, { id: gid, egid = '' }: Gossip) {
  const poll = pollIn(reply)
  if (poll || gid === undefined) return poll
  const { gossip } = await getDetailHeaderApi({ gid, egid }).catch((): GossipHeader => ({}))
  return gossip?.vote
}
