import type { RouteRecord } from '@/core/page/RouteRecord'
import { flag } from '@/core/record/values'
import { toldComment } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/** What the page was opened with. */
export function detailRoute({ query = {} }: RouteRecord, { extra_tab }: FeedItem) {
  const { frm = '', fr, tab = '' } = query
  const fid = query.fid || query.id || ''
  return {
    fid,
    header: { fid, frm, fr, tab: extra_tab || tab },
    src_biz_scene: query.src_biz_scene,
    theme_id: query.specified_theme_id || query.theme_id,
    /** The member wants to comment. */
    isForComments: Boolean(flag(query.comment_if_need) || flag(query.keyboard)),
    /** A notice's comment. */
    cid: query.cid,
    /** An answer to it that the member wants to answer. */
    chosen: toldComment(query.lv2CommentData),
    /** The order of the comments. Notices want the newest first. */
    orderbyMode: query.comments_orderby_mode || 1,
    gift_panel: query.gift_panel,
    gift_id: query.gift_id,
  }
}
