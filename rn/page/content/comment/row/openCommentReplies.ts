import { pick } from 'es-toolkit'
import { readRoute } from '@/core/config/routeFields'
import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { toQuery } from '@/core/util/query'
import { open_comment_lv2 } from '@/page/content/comment/page/open_comment_lv2'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const route = record({ id: text, fid: text, sid: text, fr: text, from: text, level2_titlebar_icon: text })

interface Opening {
  comment: CommentRecord
  feed: FeedItem
  /** The answer to begin with. */
  answer?: CommentRecord
  isFoldedComment?: boolean
  srcPingArgs?: object
  /** How the host lets the page slide in. */
  pannable_show_direction?: unknown
  src_page?: string
}

/** Opens the page of all answers to a comment. Without any, or for one that is given, it opens with the input. */
export function openCommentReplies(context: PageContextValue, opening: Opening) {
  const { answer, feed: feed_card } = opening
  const lv2CommentData = answer ? toJson(pick(answer, ['u', 'id', 'seq_id', 'rt'])) : ''
  const query = { pannable: 1, ...queryOf(context, opening), lv2CommentData }
  openSchemaThrottle(context, screenRoute('CommentLevel2Page', query), { feed_card })
}

/** The same from a page that older apps have too. An answer that is given is only pointed at. */
export const openRepliesByVersion = (context: PageContextValue, opening: Opening) =>
  open_comment_lv2({
    react_id: context.react_id,
    params: toQuery(queryOf(context, opening)),
    data: { feed_card: opening.feed },
  })

function queryOf({ req }: PageContextValue, opening: Opening) {
  const { id, fid, sid, fr, from, level2_titlebar_icon } = readRoute(req, route)
  const { comment, feed, answer, isFoldedComment, srcPingArgs, pannable_show_direction, src_page } = opening
  const { cmt = [] } = comment
  return {
    fid: id || fid || feed.id,
    cid: comment.id,
    lv2_cid: answer?.id,
    sid,
    fr: fr || from,
    keyboard: cmt.length > 0 ? 0 : 1,
    holder_cids: toJson(cmt.map(({ id }) => id)),
    level2_titlebar_icon,
    pannable_show_direction,
    src_page,
    // Only the pages of a post fold comments away.
    is_fold_page: isFoldedComment === undefined ? undefined : Number(isFoldedComment),
    srcPingArgs: srcPingArgs && toJson(srcPingArgs),
  }
}
