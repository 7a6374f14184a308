import { broadcastOf } from '@/core/events/broadcastOf'
import { record } from '@/core/record/record'
import { id, listOf } from '@/core/record/values'
import { review } from '@/page/person/data/useFetchCommentList'

/** A review was written or deleted. Web pages, which write them, do not say which. */
export const commentListChanged = broadcastOf({
  action: 'comment_list_changed',
  data: record({ uid: id, srcUid: id, comment_id: id, deletedCommentId: id }),
})

/** The viewer likes one of a profile's first reviews, or no longer. All of them are told. */
export const commentLikeChanged = broadcastOf({
  action: 'profile_comment_list_like_change',
  data: record({ evaluation_list: listOf(review) }, 'evaluation_list'),
})
