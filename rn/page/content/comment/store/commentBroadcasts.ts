import { type Broadcast, broadcastOf } from '@/core/events/broadcastOf'
import { inOrder } from '@/core/events/inOrder'
import { toJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { flag, id, listOf, number } from '@/core/record/values'
import { commentRecord, toldComment } from '@/page/record/comment/CommentRecord'

/** Comments travel as their JSON text. */
const packedComment: Shape<string> = value => (typeof value === 'string' ? value : value ? toJson(value) : undefined)

interface Address<Data> {
  action?: string
  tag: string
  data: Shape<Data>
}

/** Web pages and the host read what comes with a comment as a text within the message. */
function commentBroadcastOf<Data extends { comment?: string }>(address: Address<Data>): Broadcast<Data> {
  const plain = broadcastOf(address)
  const packed = broadcastOf({ ...address, packed: true })
  return { ...plain, send: data => (data.comment === undefined ? plain : packed).send(data) }
}

const replyFields = {
  cid_lv1: id,
  cid_lv2: id,
  /** 1: written, 2: deleted. */
  type: number,
  comment: packedComment,
  is_fold_page: flag,
}

/** An answer to a comment came or went. */
export const feedReplyChanged = commentBroadcastOf({
  tag: 'feed_comment_lv2_changed',
  data: record({ fid: id, ...replyFields }, 'fid'),
})
export const gossipReplyChanged = commentBroadcastOf({
  action: 'broadcast_to_gossip',
  tag: 'gossip_comment_lv2_changed',
  data: record({ gid: id, ...replyFields }, 'gid'),
})
/** A new comment on an anonymous post that answers nobody. */
export const gossipCommentAdded = broadcastOf({
  action: 'broadcast_to_gossip',
  tag: 'gossip_comment_add',
  data: record({ gid: id, comment: toldComment }, 'gid'),
})

const exitFields = {
  comment: packedComment,
  /** 1: the comment was deleted there. */
  state: number,
  lv2Cmt: listOf(commentRecord),
}

/** The page with all answers to a comment has closed, and tells how it left them. */
export const feedRepliesClosed = commentBroadcastOf({
  tag: 'feed_comment_lv2_exit',
  data: record({ fid: id, ...exitFields }, 'fid'),
})
export const gossipRepliesClosed = commentBroadcastOf({
  action: 'broadcast_to_gossip',
  tag: 'gossip_comment_lv2_exit',
  data: record({ gid: id, ...exitFields }, 'gid'),
})
/** It is told after each page of replies too: the latest says all. */
export const askingRepliesClosed = inOrder(
  'cid',
  commentBroadcastOf({
    tag: 'asking_comment_lv2_exit',
    data: record({ asking_id: id, cid: id, sent_at: number, ...exitFields }, 'asking_id'),
  }),
)

/** Every page is handed the same text, and reads a comment of its own. */
export const withComment = <Data extends { comment?: string }>(data: Data) => ({
  ...data,
  comment: toldComment(data.comment),
})
