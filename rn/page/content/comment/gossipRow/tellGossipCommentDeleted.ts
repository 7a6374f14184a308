import { toJson } from '@/core/host/Json'
import { gossipRepliesClosed, gossipReplyChanged } from '@/page/content/comment/store/commentBroadcasts'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** Tells every open list that a comment on an anonymous post is gone or, when one is given, the answer under it. */
export function tellGossipCommentDeleted(gid: Gossip['id'], comment: CommentRecord, answer?: CommentRecord) {
  if (gid === undefined) return
  if (answer) gossipReplyChanged.send({ gid, type: 2, cid_lv1: comment.id, cid_lv2: answer.id })
  else gossipRepliesClosed.send({ gid, comment: toJson({ id: comment.id }), state: 1 })
}
