/*
 * Writes the status of a referendum onto the post that the detail store holds, then lets that
 * store tell others.
 */
import { changeRecord } from '@/core/store/sharedRecord'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import type { ReferendumReply } from '@/page/content/gossip/api/referendumApi'

/** Lists and other pages say on the post how its referendum stands. */
export function tellReferendum(detailStore: GossipDetailStore, { status, delete_gossip_vote }: ReferendumReply) {
  const { gossipData: post } = detailStore
  // The status may come alone or inside the referendum. The outer one wins, even when it is 0.
  const delete_gossip_vote_status = status ?? delete_gossip_vote?.status
  if (delete_gossip_vote_status === undefined) return
  changeRecord(post, () => Object.assign(post, { delete_gossip_vote_status }))
  detailStore.tellOthers()
}
