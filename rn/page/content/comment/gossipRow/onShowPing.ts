/*
 * Reports that the comment heading a page of answers was seen, taking the post's id from the
 * page's route and the rest from the comment.
 */
import { readRoute } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { logV2 } from '@/core/tracking/pingUrls'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

const route = record({ gid: text, id: text })

/** The comment whose answers the page shows has come into view. */
export function onShowPing({ react_id, req }: PageContextValue, { id, likes }: CommentRecord) {
  // An empty or absent gid falls back to id below, so either parameter can name the post.
  const opened = readRoute(req, route)
  logV2(react_id, 'gossip_detail_comment_show', {
    rn: 1,
    gid: opened.gid || opened.id,
    comment_id: id,
    likenum: likes,
    position: 0,
    comment_level: 1,
    page_belong: 'gossip_comment_level2',
  })
}
