import type { PageContextValue } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'

/** The comment whose answers the page shows has come into view. */
export const onShowPing = ({ react_id, req: { query = {} } }: PageContextValue, { id, likes }: CommentRecord) =>
  logV2(react_id, 'gossip_detail_comment_show', {
    rn: 1,
    gid: query.gid || query.id,
    comment_id: id,
    likenum: likes,
    position: 0,
    comment_level: 1,
    page_belong: 'gossip_comment_level2',
  })
