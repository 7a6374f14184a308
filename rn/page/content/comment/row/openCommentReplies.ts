import { toJson } from '@/core/host/Json'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import type { PageContextValue } from '@/core/page/PageContext'
import type { CommentRecord } from '@/page/content/comment/record/CommentRecord'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

interface Opening {
  comment: CommentRecord
  feed: FeedItem
  /** The answer to begin with. */
  answer?: CommentRecord
  isFoldedComment?: boolean
  srcPingArgs?: object
}

/** Opens the page of all answers to a comment. Without any, it opens with the input. */
export function openCommentReplies(context: PageContextValue, opening: Opening) {
  const { comment, feed, answer, isFoldedComment, srcPingArgs = {} } = opening
  const { query = {} } = context.req
  const { cmt = [] } = comment
  const route = screenRoute('CommentLevel2Page', {
    pannable: 1,
    fid: query.id ?? query.fid ?? feed.id,
    cid: comment.id,
    lv2_cid: answer?.id,
    sid: query.sid,
    fr: query.fr ?? query.from,
    keyboard: cmt.length > 0 ? 0 : 1,
    holder_cids: toJson(cmt.map(({ id }) => id)),
    level2_titlebar_icon: query.level2_titlebar_icon,
    is_fold_page: isFoldedComment ? 1 : 0,
    srcPingArgs: toJson(srcPingArgs),
    lv2CommentData: answer && toJson({ u: answer.u, id: answer.id, seq_id: answer.seq_id, rt: answer.rt }),
  })
  openSchemaThrottle(context, route, { feed_card: feed })
}
