import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { text } from '@/core/record/values'
import { toldComment } from '@/page/record/comment/CommentRecord'

const asks = (field?: string) => Boolean(Number(field))

/** What the page was opened with. */
export function gossipDetailRoute(req: RouteRecord) {
  const read = (field: string) => text(getReqFieldCompatibility<unknown>(req, field)) ?? ''
  const gid = read('gid') || read('id')
  const isForWriting = read('actionbar') !== '' || asks(read('comment_if_need')) || asks(read('keyboard'))
  return {
    gid,
    header: { gid, egid: read('egid'), fr: read('fr') },
    /** The opener knows that the post stands in the circle of a company. */
    isOfCompany: read('gossip_category') === '1',
    /** The post was shared among those who make wishes. */
    isSharedWish: read('share_channel') === '2',
    src_biz_scene: read('src_biz_scene'),
    orderbyMode: read('comments_orderby_mode') || undefined,
    isForWriting,
    isForComments: isForWriting,
    /** A notice's comment. */
    cid: read('cid') || undefined,
    /** An answer to it that the member wants to answer. */
    chosen: toldComment(getReqFieldCompatibility(req, 'lv2CommentData')),
    gift_panel: read('gift_panel') || undefined,
    gift_id: read('gift_id') || undefined,
  }
}

export type GossipDetailRoute = ReturnType<typeof gossipDetailRoute>
