import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { toldComment } from '@/page/record/comment/CommentRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const route = record({
  id: text,
  fid: text,
  frm: text,
  fr: text,
  tab: text,
  src_biz_scene: text,
  specified_theme_id: text,
  theme_id: text,
  comment_if_need: flag,
  keyboard: flag,
  cid: text,
  lv2CommentData: toldComment,
  comments_orderby_mode: text,
  gift_panel: text,
  gift_id: text,
})

/** What the page was opened with. */
export function detailRoute(req: RouteRecord, { extra_tab }: FeedItem) {
  const { id = '', frm = '', fr, tab = '', ...opened } = readRoute(req, route)
  const fid = opened.fid || id
  return {
    fid,
    header: { fid, frm, fr, tab: extra_tab || tab },
    src_biz_scene: opened.src_biz_scene,
    theme_id: opened.specified_theme_id || opened.theme_id,
    /** The member wants to comment. */
    isForComments: Boolean(opened.comment_if_need || opened.keyboard),
    /** A notice's comment. */
    cid: opened.cid,
    /** An answer to it that the member wants to answer. */
    chosen: opened.lv2CommentData,
    /** The order of the comments. Notices want the newest first. */
    orderbyMode: opened.comments_orderby_mode || 1,
    gift_panel: opened.gift_panel,
    gift_id: opened.gift_id,
  }
}
