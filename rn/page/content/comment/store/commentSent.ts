import { toJson } from '@/core/host/Json'
import { toast } from '@/core/message/toast'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import {
  feedReplyChanged,
  gossipCommentAdded,
  gossipReplyChanged,
} from '@/page/content/comment/store/commentBroadcasts'
import { openUniqNicknameGuidePage } from '@/page/content/gossip/open/gossipNickname'
import { RandomNicknameNotice } from '@/page/content/gossip/open/RandomNicknameNotice'
import type { SentComment } from '@/page/post/actions/commentApi'
import { sendAddMycomment } from '@/page/post/actions/feedNews'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'

/** The identity under which the member is known by their own name. */
const realName = 6

interface Sent {
  react_id: string
  /** The post, or the anonymous one. */
  fid?: number | string
  gid?: number | string
  /** Whom the comment answers. */
  target: ReplyTarget | null
  /** The answered comment stands in the folded part of its page. */
  isFolded?: boolean
  /** Puts a comment that answers nobody into the page's own list. */
  add: (comment: CommentRecord) => void
  /** Asks for the page's list anew. */
  refresh: () => unknown
}

/**
 * What follows a comment that the server has taken. Every open list learns of it; an answer comes into the page's own
 * list by the same news.
 */
export function commentSent(
  { react_id, fid, gid, target, isFolded, add, refresh }: Sent,
  reply: SentComment,
  input: CommentSendInput,
) {
  const { comment } = reply
  const cid_lv1 = target?.isLv2 ? target.cidLv1 : target?.id
  // Under which comment an answer stands may be known to the server alone.
  if (comment && (!target || cid_lv1 !== undefined)) {
    showLocalPicture(comment, input)
    if (target) {
      const answer = {
        type: 1,
        cid_lv1,
        cid_lv2: target.isLv2 ? target.id : undefined,
        comment: toJson(comment),
        is_fold_page: isFolded ? 1 : undefined,
      }
      if (fid !== undefined) feedReplyChanged.send({ fid, ...answer })
      if (gid !== undefined) gossipReplyChanged.send({ gid, ...answer })
    } else {
      add(comment)
      if (fid !== undefined) sendAddMycomment({ react_id, fid, comment })
      if (gid !== undefined) gossipCommentAdded.send({ gid, comment })
    }
  } else findSent(refresh)
  offerNickname(react_id, reply)
  showNewNickname(react_id, reply)
}

/** The server took the comment, but did not send it back: the page looks for it. */
export function findSent(refresh: () => unknown) {
  toast('评论已发布')
  refresh()
}

/** Answers whether it does: who writes under the real name needs none. */
export function offerNickname(react_id: string, { comment, show_update_uniqname_guide }: SentComment) {
  const isOffered = Boolean(show_update_uniqname_guide) && comment?.u?.username_type !== realName
  if (isOffered) openUniqNicknameGuidePage(react_id, { from: 'comment_v2', fr: 2 })
  return isOffered
}

export function showNewNickname(react_id: string, { comment, make_rand_nickname }: SentComment) {
  if (make_rand_nickname === 1) RandomNicknameNotice.show({ react_id, newName: comment?.u?.name })
}

/** The server's copy takes a while to be there. */
export function showLocalPicture({ imgs, pics }: CommentRecord, { inputImgUri: url }: CommentSendInput) {
  // Anonymous comments have it under both names.
  for (const picture of [imgs?.[0], pics?.[0]]) if (picture && url) Object.assign(picture, { url, turl: url })
}
