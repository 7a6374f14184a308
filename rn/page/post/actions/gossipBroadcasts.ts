import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import { record } from '@/core/record/record'
import { id, number } from '@/core/record/values'
import { gossip } from '@/page/record/gossip/Gossip'
import { gossipChange } from '@/page/record/gossip/GossipChange'

const action = 'broadcast_to_gossip'
const post = record({ id }, 'id')

/** The counts or a state of an anonymous post are new. */
export const gossipActionChanged = inOrder(
  'id',
  broadcastOf({ action, tag: 'gossip_action_changed', data: gossipChange }),
)

/** The whole post as it is now, such as after a vote. Web pages and the host read it as a text within the message. */
export const gossipUpdated = broadcastOf({
  action,
  tag: 'Notification_GossipUpdated',
  from: 'rn',
  packed: true,
  data: gossip,
})

export const gossipDeleted = broadcastOf({ action, tag: 'Notification_GossipDeleted', data: post })

/** A card in a list of anonymous posts that is no post itself. */
export const cardDeleted = broadcastOf({ action, tag: 'card_deleted', data: post })

/** The member collected a post, or took it out of the collection. */
export const gossipCollected = inOrder(
  'id',
  broadcastOf({ action, tag: 'gossip_collect', data: record({ id, is_collected: number, sent_at: number }, 'id') }),
)

/** The member follows a post, or no longer does. */
export const gossipFollowed = inOrder(
  'id',
  broadcastOf({ action, tag: 'gossip_followed', data: record({ id, status: number, sent_at: number }, 'id') }),
)

/** A post of the member stands on their anonymous profile, or no longer. */
export const gossipShownInProfile = broadcastOf({
  action: 'show_gossip_in_profile',
  data: record({ gid: id, show: number }, 'gid'),
})
