import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { number } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import type { GossipId } from '@/page/record/gossip/GossipId'
import { referendumRecord } from '@/page/record/gossip/ReferendumRecord'

/** Until the server's own names are known, these stand for them. */
const paths = {
  get: 'gossip/v3/get_delete_vote',
  vote: 'gossip/v3/cast_delete_vote',
  double: 'gossip/v3/double_delete_vote',
  veto: 'gossip/v3/veto_delete_vote',
}

export interface PostOfCircle {
  gid?: GossipId
  circles?: GossipId
}

export interface Ballot extends PostOfCircle {
  vote_id?: GossipId
  option_id?: GossipId
}

/** Every answer brings the referendum as it is then. */
const referendumReply = record({ delete_gossip_vote: referendumRecord, status: number })

export interface ReferendumReply extends Shaped<typeof referendumReply> {}

export const getReferendum = (post: PostOfCircle) => kel_get(paths.get, post).then(readAs(referendumReply))

const changeBy =
  <Params extends Ballot>(path: string) =>
  (ballot: Params) =>
    kel_post(path, ballot).then(readAs(referendumReply))

export const castReferendumVote = changeBy<Ballot & { gossip_del_vote_id?: GossipId; u?: GossipId }>(paths.vote)
/** The company may count the votes for one option twice, or end the referendum. */
export const doubleReferendumVotes = changeBy(paths.double)
export const vetoReferendum = changeBy(paths.veto)
