/*
 * Carries news about scored posts between pages. Additions and scores share the gossipUpdated
 * channel and are told apart by their fields on arrival, while removals come from two other
 * channels and end in one callback.
 */
import { hearAll } from '@/core/events/broadcastOf'
import type { GossipUpdate } from '@/page/content/anonymous/list/GossipListStore'
import { hearGossipRemoved } from '@/page/content/gossip/gossipRemoved'
import { gossipDeleted, gossipUpdated } from '@/page/post/actions/gossipBroadcasts'
import type { ObjectScore } from '@/page/record/gossip/applyObjectScore'
import type { Gossip } from '@/page/record/gossip/Gossip'
import type { GossipId } from '@/page/record/gossip/GossipId'

/** A theme has got a post to score. */
export interface AddedObject {
  /**
   * The theme that receives the post, not the post itself.
   */
  id?: GossipId
  scoring_object?: Gossip
}

export const tellObjectAdded = (added: AddedObject) => gossipUpdated.send(added as Gossip)
export const tellObjectScored = (score: ObjectScore) => gossipUpdated.send(score as Gossip)

interface Listener {
  onAdded: (added: AddedObject) => void
  onScored: (score: ObjectScore) => void
  onRemoved: (id: GossipId) => void
}

/** Follows what other pages do to the posts that members score. Answers how to stop. */
export function hearScoring({ onAdded, onScored, onRemoved }: Listener) {
  // The two channels may name the post by gid or by id; gid wins where both are given.
  const remove = ({ id, gid = id }: { id?: GossipId; gid?: GossipId }) => gid !== undefined && onRemoved(gid)
  return hearAll(
    gossipUpdated.hear(update => {
      // objectId marks a score and is tested first, so such an update never counts as an addition.
      // Updates with neither field are ignored.
      const { objectId, scoring_object } = update as GossipUpdate
      if (objectId !== undefined) onScored(update as ObjectScore)
      else if (scoring_object) onAdded(update as AddedObject)
    }),
    gossipDeleted.hear(remove),
    hearGossipRemoved(remove),
  )
}
