import { scriptEventOf } from '@/core/events/scriptEventOf'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** The server took a like of a comment, or took it back: every row that shows the comment follows. */
export const gossipCardLike = scriptEventOf<{ cid: CommentRecord['id']; liked: number; like_cnt: number }>(
  'gossip_card_like',
)
