/*
 * Opens the GossipCommentLevel2 screen for one comment. Ids, flags and small JSON fields travel in
 * the route, while the whole post and the user names are handed over beside it. The ids of the
 * post are taken from the current page's query first and from the post only if the query has none,
 * so the screen can open before the post is known.
 */
import { pick } from 'es-toolkit'
import { readRoute } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { commentRoute } from '@/page/content/comment/commentRoute'
import type { GossipCommentingStore } from '@/page/content/comment/store/GossipCommentingStore'
import { getCommentUserNames } from '@/page/content/comment/userNames'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Opening extends Partial<Pick<GossipCommentingStore, 'commentUserNames' | 'type'>> {
  /** Where the member came from. */
  srcPingArgs?: object
  comment: CommentRecord
  post?: Gossip
  /** The answer to point at, and to write to. */
  answer?: CommentRecord
  /** 1: the page opens with the input. */
  keyboard?: 0 | 1
  isCompanyCircle?: boolean
  isFoldedComment?: boolean
}

/** Opens the page of all answers to a comment on an anonymous post. */
export function openGossipReplies(context: PageContextValue, opening: Opening) {
  const { comment, post, answer, keyboard, isCompanyCircle = false, isFoldedComment, type } = opening
  const { commentUserNames: defaultUserNames, srcPingArgs = {} } = opening
  const query = readRoute(context.req, commentRoute)
  // holder_cids lists the answers the comment already carries, for example 11, 12 and 13; without
  // cmt the list is empty. Only five fields of the answer go into lv2CommentData, which is an
  // empty string when no answer is pointed at.
  const route = screenRoute('GossipCommentLevel2', {
    pannable: 1,
    gid: query.gid || query.id || post?.id,
    egid: query.egid || post?.egid,
    cid: comment.id,
    lv2_cid: answer?.id,
    fr: query.fr || query.from,
    holder_cids: toJson((comment.cmt ?? []).map(({ id }) => id)),
    keyboard,
    srcPingArgs: toJson(srcPingArgs),
    lv2CommentData: answer ? toJson(pick(answer, ['u', 'id', 'seq_id', 'rt', 'is_company_complaint'])) : '',
    type,
    is_fold_page: isFoldedComment ? 1 : 0,
  })
  openSchemaThrottle(context, route, {
    comment_usernames: getCommentUserNames({ defaultUserNames, cmt1: comment }),
    gossip_card: post,
    isCompanyCircle,
  })
}
