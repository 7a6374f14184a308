import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { flag, id, text } from '@/core/record/values'
import { feedChange } from '@/page/content/feed/model/FeedChange'
import { voteBlock } from '@/page/content/gossip/record/VoteBlock'

const post = record({ fid: id }, 'fid')

/** The counts or the like of a post are new. */
export const feedActionChanged = broadcastOf({ tag: 'feed_action_changed', data: feedChange })

/** A post was deleted. One that never went online is named by its hash. */
export const feedDeleted = broadcastOf({ tag: 'feed_deleted', data: post })

/** The member does not want to see a post. */
export const feedUnwilled = broadcastOf({ tag: 'feed_unwill_pannel', data: post })

/** The member collected a post, or took it out of the collection. */
export const feedCollected = broadcastOf({
  tag: 'feed_collect',
  data: record({ fid: id, is_collected: flag }, 'fid'),
})

/** A poll under a real-name post has new results. */
export const contentVoted = broadcastOf({
  tag: 'content_vote',
  data: record({ voteData: record({ voteInfo: record({ fid: id, option_ids: text }), voteResult: voteBlock }) }),
})
