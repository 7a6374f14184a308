import { broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import { record } from '@/core/record/record'
import { flag, id, number, text } from '@/core/record/values'
import { toldComment } from '@/page/record/comment/CommentRecord'
import { feedChange } from '@/page/record/feed/FeedChange'
import { voteBlock } from '@/page/record/gossip/VoteBlock'

/** A post or, without one, a member: lists that know who wrote what then drop all his posts. */
const removed = record({ fid: id, uid: id, rec_uid: id })

/** The counts or the like of a post are new. */
export const feedActionChanged = inOrder('fid', broadcastOf({ tag: 'feed_action_changed', data: feedChange }))

/** A post was deleted. One that never went online is named by its hash. */
export const feedDeleted = broadcastOf({ tag: 'feed_deleted', data: removed })

/** The member does not want to see a post. */
export const feedUnwilled = broadcastOf({ tag: 'feed_unwill_pannel', data: removed })

/** The member collected a post, or took it out of the collection. */
export const feedCollected = inOrder(
  'fid',
  broadcastOf({ tag: 'feed_collect', data: record({ fid: id, is_collected: flag, sent_at: number }, 'fid') }),
)

/** The member wrote a comment under a post. */
export const feedCommentAdded = broadcastOf({
  tag: 'feed_comment_add',
  data: record({ react_id: text, type: number, fid: id, comment: toldComment }, 'fid'),
})

/** A comment under a post has changed; with the type 2 it was deleted, and the state is 1. */
export const feedCommentChanged = broadcastOf({
  tag: 'feed_comment_lv1_changed',
  data: record({ fid: id, type: number, cid: id, comment: toldComment, state: number }, 'fid'),
})

/** A poll under a real-name post has new results. */
export const contentVoted = broadcastOf({
  tag: 'content_vote',
  data: record({ voteData: record({ voteInfo: record({ fid: id, option_ids: text }), voteResult: voteBlock }) }),
})

const inTheme = { fid: id, theme_id: id, type: number }

/** A post stands on top of a theme, or no longer. `desc` is its line there, as marked text. */
export const themeToppingChanged = broadcastOf({
  tag: 'set_theme_topping',
  data: record({ ...inTheme, desc: text, topping_type: text }, 'fid'),
})

/** A post was chosen as one of the best of a theme, or no longer is. */
export const themeEliteChanged = broadcastOf({ tag: 'set_theme_elite', data: record(inTheme, 'fid') })
