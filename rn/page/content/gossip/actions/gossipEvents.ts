import { DeviceEventEmitter } from 'react-native'
import { EVENT_GOSSIP_NO_AUTHORITY, EVENT_GOSSIP_SHARE_IMG } from '@/core/events/eventNames'
import { hostEventOf } from '@/core/events/hostEventOf'
import { scriptEventOf } from '@/core/events/scriptEventOf'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { GossipId } from '@/page/record/gossip/GossipId'

// What lists and pages of this script tell one another. Nobody else learns of it.

/** The member may only look at a circle, and tried to take part. */
export const gossipAuthorityMissing = scriptEventOf(EVENT_GOSSIP_NO_AUTHORITY)

export interface SharedGossipImage {
  type: 'cmt' | 'card'
  /** The comment, if it is one. */
  info?: CommentRecord
  pingParam?: object
  react_id: string
  fr?: string
  is_company_clar?: boolean | number
  toChannel?: number
}

/** The page shares its post, or one of the comments, as a picture. */
export const gossipShotAsked = scriptEventOf<SharedGossipImage>(EVENT_GOSSIP_SHARE_IMG)

interface Attitude {
  contentId?: GossipId
  /** Missing when the member takes it back. */
  selectionText?: string
  attitudeId?: GossipId
}

/** How the member sees a post has changed. */
export const attitudeChanged = scriptEventOf<Attitude>('gossip_attitude_change')

/** It stands first on the member's anonymous profile now. */
export const gossipPinnedInProfile = scriptEventOf<{ gid: GossipId }>('gossip_pinned_in_profile')

const followStatusEvent = 'change_gossip_follow_status'

/** The member follows an anonymous author, or no longer does. The host raises it too. */
export const gossipAuthorFollowed = {
  send: (change: { follow: number; guid: string }) => DeviceEventEmitter.emit(followStatusEvent, change),
  ...hostEventOf(followStatusEvent, record({ follow: number, guid: text }, 'guid', 'follow')),
}
