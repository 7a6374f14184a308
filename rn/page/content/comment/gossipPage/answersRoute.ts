import { readRoute } from '@/core/config/routeFields'
import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { commentRoute } from '@/page/content/comment/commentRoute'
import { commentUserNames } from '@/page/record/comment/CommentUserName'
import { readSrcPingArgs } from '@/page/record/comment/readSrcPingArgs'
import { gossip } from '@/page/record/gossip/Gossip'

const handedOver = record({ comment_usernames: commentUserNames, gossip_card: gossip })

/** What the page of answers to an anonymous comment was opened with. A text that cannot be read counts as none. */
export function readAnswersRoute(req: RouteRecord) {
  const query = readRoute(req, commentRoute)
  return {
    ...handedOver(req.data),
    query,
    gid: query.gid || query.id,
    cid: query.cid ?? '',
    srcPingArgs: readSrcPingArgs(query.srcPingArgs),
    /** The member chose to answer this one. */
    chosen: query.lv2CommentData,
  }
}

export type AnswersRoute = ReturnType<typeof readAnswersRoute>
