import { type Broadcast, broadcastOf } from '@/core/events/broadcastOf'
import { sendNativeBroadcast } from '@/core/events/sendNativeBroadcast'
import { toJson } from '@/core/host/Json'
import { record } from '@/core/record/record'
import type { Shape } from '@/core/record/Shape'
import { asItCame, flag, id, listOf, number } from '@/core/record/values'
import { commentRecord, toldComment } from '@/page/content/record/comment/CommentRecord'

/** Comments travel as their JSON text. */
const packedComment: Shape<string> = value => (typeof value === 'string' ? value : value ? toJson(value) : undefined)

interface Address<Data> {
  action?: string
  tag: string
  data: Shape<Data>
}

/** Web pages and the host read what comes with a comment as a text within the message. */
function commentBroadcastOf<Data extends { comment?: string }>(address: Address<Data>): Broadcast<Data> {
  const { action = 'broadcast_to_content', tag } = address
  const event = broadcastOf(address)
  return {
    ...event,
    send(data) {
      if (data.comment === undefined) event.send(data)
      else sendNativeBroadcast('broadcast_to_webview', { action, data: toJson({ ...data, tag }) })
    },
  }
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

/** The host has a newer record of the member: other names may be allowed. */
export const userInfoChanged = broadcastOf({ action: 'User_Info_Changed', data: asItCame<unknown>() })

/** The member moved from page to page. */
export const wayChanged = broadcastOf({
  action: 'global_info_changed',
  data: record({ src_page: asItCame<unknown>() }),
})

/** Every page is handed the same text, and reads a comment of its own. */
export const withComment = <Data extends { comment?: string }>(data: Data) => ({
  ...data,
  comment: toldComment(data.comment),
})
