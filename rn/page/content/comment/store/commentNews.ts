import { feedReplyChanged } from '@/page/content/comment/store/commentBroadcasts'
import { feedCommentChanged } from '@/page/post/actions/feedBroadcasts'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** Tells every open page that a comment under a post is gone or, when one is given, the answer under it. */
export function tellCommentDeleted(fid: FeedItem['id'], comment: CommentRecord, answer?: CommentRecord) {
  if (fid === undefined) return
  if (answer) feedReplyChanged.send({ fid, type: 2, cid_lv1: comment.id, cid_lv2: answer.id })
  else feedCommentChanged.send({ fid, type: 2, cid: comment.id, comment, state: 1 })
}
