import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id } from '@/core/record/values'
import { feedChange } from '@/page/content/feed/model/FeedChange'

const post = record({ fid: id }, 'fid')

/** The counts or the like of a post are new. */
export const feedActionChanged = broadcastOf({ tag: 'feed_action_changed', data: feedChange })

/** A post was deleted. One that never went online is named by its hash. */
export const feedDeleted = broadcastOf({ tag: 'feed_deleted', data: post })

/** The member does not want to see a post. */
export const feedUnwilled = broadcastOf({ tag: 'feed_unwill_pannel', data: post })
