import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { toldComment } from '@/page/record/comment/CommentRecord'

const route = record({
  gid: text,
  id: text,
  egid: text,
  fr: text,
  actionbar: text,
  comment_if_need: number,
  keyboard: number,
  gossip_category: text,
  share_channel: text,
  src_biz_scene: text,
  comments_orderby_mode: text,
  cid: text,
  lv2CommentData: toldComment,
  gift_panel: text,
  gift_id: text,
})

/** What the page was opened with. */
export function gossipDetailRoute(req: RouteRecord) {
  const { id = '', egid = '', fr = '', src_biz_scene = '', ...opened } = readRoute(req, route)
  const gid = opened.gid || id
  const isForWriting = Boolean(opened.actionbar || opened.comment_if_need || opened.keyboard)
  return {
    gid,
    header: { gid, egid, fr },
    /** The opener knows that the post stands in the circle of a company. */
    isOfCompany: opened.gossip_category === '1',
    /** The post was shared among those who make wishes. */
    isSharedWish: opened.share_channel === '2',
    src_biz_scene,
    orderbyMode: opened.comments_orderby_mode || undefined,
    isForWriting,
    isForComments: isForWriting,
    /** A notice's comment. */
    cid: opened.cid || undefined,
    /** An answer to it that the member wants to answer. */
    chosen: opened.lv2CommentData,
    gift_panel: opened.gift_panel || undefined,
    gift_id: opened.gift_id || undefined,
  }
}

export type GossipDetailRoute = ReturnType<typeof gossipDetailRoute>
