import { omit } from 'es-toolkit'
import { linkFields } from '@/core/config/routeFields'
import { readAs, record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { flag, number, text } from '@/core/record/values'
import { kel_get, kel_post } from '@/core/request/kel_get'
import { answerListEnvelope, commentListEnvelope, commentRecord } from '@/page/record/comment/CommentRecord'
import { feedItem } from '@/page/record/feed/FeedItem'

// The comments of real-name posts. Each request fails with a `RequestError`, which its caller shows.

type Id = number | string

interface CommentsPage {
  fid?: Id
  page?: number
  [field: string]: unknown
}

export const fetchDetailCommentsApi = (params: CommentsPage) =>
  kel_get('feed/v6/feed_detail_comment', { ...params, orderby_mode: 1 }).then(readAs(commentListEnvelope))

/** What the server needs to know before it sends a post with all that this version can show. */
export const detailHeaderVersion = {
  page_version: 7,
  support_network_template_card: 1,
  home_feed_list_style_6: 1,
}

const detailHeader = record({ feed: feedItem, feed_type: text, is_general_circle_glanced: flag })

export interface DetailHeader extends Shaped<typeof detailHeader> {}

export const readDetailHeader = readAs(detailHeader)

export const fetchDetailHeaderApi = ({ fid }: { fid?: Id }) =>
  kel_get('feed/v6/feed_detail_header', { fid, ...detailHeaderVersion }).then(readDetailHeader)

/** `like` is the new state. */
export const likeCmtApi = ({ cid, like }: { cid?: Id; like: number }) => kel_get('feed/v5/likecmt', { cid, like })

const sentComment = record({
  comment: commentRecord,
  /** The member got a new nickname: that of the comment's author. */
  make_rand_nickname: number,
  show_update_uniqname_guide: number,
})

export interface SentComment extends Shaped<typeof sentComment> {}

/**
 * What the link of a page adds to a comment that is written there. The comment, or the company, for which the page was
 * opened is not answered by that.
 */
export const commentFieldsOf = (req: Parameters<typeof linkFields>[0]) =>
  omit(linkFields(req), ['cid', 'lv1_cid', 'src_comment', 'reply_to'])

export const addCmtApi = (params: object) =>
  kel_post('feed/v5/addcmt', params, undefined, { outlivesPage: true }).then(readAs(sentComment))

export const delCmtApi = (params: { cids?: Id; uid?: Id }) =>
  kel_get('feed/v5/delcmts', params, undefined, { outlivesPage: true })

interface AnswersPage {
  fid?: Id
  cid?: Id
  content_id?: Id
  comment_id?: Id
  [field: string]: unknown
}

const answersPage = record({ comments: answerListEnvelope })

/** The answers to one comment. */
export const getLv2CmtsApi = (params: AnswersPage) => {
  const { fid, cid, content_id, comment_id } = params
  return kel_get('feed/v5/get_lv2_cmts', {
    ...params,
    content_id: content_id || fid,
    comment_id: comment_id || cid,
  }).then(readAs(answersPage))
}
