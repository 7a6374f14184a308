import type { CommentEggPlaybackStore } from '@/page/content/comment/egg/CommentEggPlaybackStore'
import { getCommentEggConfig } from '@/page/content/comment/egg/commentEggConfig'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** For after a like that the server took, with the state from before it. Answers whether the comment's egg plays. */
export const requestCommentEggLikePlay = (
  playbackStore: Pick<CommentEggPlaybackStore, 'requestLikePlay'>,
  comment: Pick<CommentRecord, 'id' | 'easter_egg_config'>,
  wasLiked: unknown,
  isReply: boolean,
) => !wasLiked && !isReply && playbackStore.requestLikePlay(comment.id, getCommentEggConfig(comment))
