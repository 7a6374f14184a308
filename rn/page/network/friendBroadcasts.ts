import { broadcastOf } from '@/core/events/broadcastOf'
import { id } from '@/core/record/values'

/** A member was asked to become a friend. It carries whom, as the asking page names him. */
export const addFriendRequestSent = broadcastOf({ action: 'addFriendRequestSent', data: id })
