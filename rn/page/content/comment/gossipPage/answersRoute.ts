import type { RouteRecord } from '@/core/page/RouteRecord'
import { record } from '@/core/record/record'
import { toldComment } from '@/page/record/comment/CommentRecord'
import { commentUserNames } from '@/page/record/comment/CommentUserName'
import { readSrcPingArgs } from '@/page/record/comment/readSrcPingArgs'
import { gossip } from '@/page/record/gossip/Gossip'

const handedOver = record({ comment_usernames: commentUserNames, gossip_card: gossip })

/** What the page of answers to an anonymous comment was opened with. A text that cannot be read counts as none. */
export function readAnswersRoute({ query = {}, data }: RouteRecord) {
  return {
    ...handedOver(data),
    query,
    gid: query.gid || query.id,
    cid: query.cid ?? '',
    srcPingArgs: readSrcPingArgs(query.srcPingArgs),
    /** The member chose to answer this one. */
    chosen: toldComment(query.lv2CommentData),
  }
}

export type AnswersRoute = ReturnType<typeof readAnswersRoute>
