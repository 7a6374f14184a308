import { hearAll } from '@/core/events/broadcastOf'
import { EVENT_GOSSIP_DELETE_ITEM } from '@/core/events/eventNames'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import type { GossipId } from '@/page/record/gossip/GossipId'

/** A post leaves every list. `fr` is the source word of the page on which it was deleted. */
export const gossipRemoved = scriptEventOf<{ gid: GossipId; fr?: string }>(EVENT_GOSSIP_DELETE_ITEM)

export const REMOVE_GOSSIP_ITEM_MSG = 'GOSSIP_REMOVE_GOSSIP_ITEM'

interface RemovedItem {
  id?: GossipId
  gid?: GossipId
  card_type?: string
  uuid?: string
}

/** The same for a post, or for a card that is none. */
export const gossipItemRemoved = scriptEventOf<RemovedItem>(REMOVE_GOSSIP_ITEM_MSG)

/** For lists, which follow both. Answers how to stop. */
export const hearGossipRemoved = (remove: (removed: RemovedItem) => void) =>
  hearAll(gossipRemoved.hear(remove), gossipItemRemoved.hear(remove))
