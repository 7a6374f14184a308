import { on } from '@/core/events/broadcastHandlers'
import { gossipFollowed, gossipShownInProfile } from '@/page/post/actions/gossipBroadcasts'
import type { GossipId } from '@/page/record/gossip/GossipId'
import type { MenuSwitch } from '@/page/record/gossip/switchMenuEntry'

export type OnGossipMenu = (id: GossipId, name: MenuSwitch, isDone: boolean) => void

/** The member has done what the menu of an anonymous post offers, or taken it back. */
export const onGossipMenu = (act: OnGossipMenu) => [
  on(gossipFollowed, ({ id, status }) => act(id, 'follow', Boolean(status))),
  on(gossipShownInProfile, ({ gid, show }) => act(gid, 'showInProfile', Boolean(show))),
]
