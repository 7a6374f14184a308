import { readAs, record } from '@/core/record/record'
import { flag, number } from '@/core/record/values'
import { kel_get } from '@/core/request/kel_get'
import { answerListEnvelope, commentListEnvelope } from '@/page/record/comment/CommentRecord'

type Id = number | string | undefined

/** What the pages of a post ask for its comments. Most are ours until the server's own are known. */
const paths = {
  feedList: 'feed/v6/feed_detail_comment',
  feedFolded: 'feed/v6/folded_comment',
  feedUnwill: 'feed/v5/unwill_cmt',
  gossipList: 'gossip/v3/detail_comment',
  gossipAnswers: 'gossip/v3/get_lv2_cmts',
  gossipFolded: 'gossip/v3/folded_comment',
  gossipLike: 'gossip/v3/likecmt',
  gossipDelete: 'gossip/v3/delcmts',
  gossipUnwill: 'gossip/v3/unwill_cmt',
}

/** In the order that the page wants. */
export const fetchFeedCommentsApi = (params: object) =>
  kel_get(paths.feedList, params).then(readAs(commentListEnvelope))

const wrapped = readAs(record({ comments: answerListEnvelope }))

const wrappedList = readAs(record({ comments: commentListEnvelope }))

export const fetchGossipCommentsApi = async (params: object) =>
  wrappedList(await kel_get(paths.gossipList, params)).comments ?? {}

/** One comment, with a page of its answers. */
export const fetchGossipAnswersApi = async (params: { gid: Id; cid: Id; page: number }) =>
  wrapped(await kel_get(paths.gossipAnswers, params)).comments ?? {}

/** Whoever takes something away is told also later that it stays. */
const lasting = { outlivesPage: true }

/** The member should now choose a nickname. */
const liked = record({ show_update_uniqname_guide: number })

export const likeGossipCmtApi = ({ cid, like }: { cid: Id; like: number }) =>
  kel_get(paths.gossipLike, { cid, like }).then(readAs(liked))
export const delGossipCmtApi = (params: { cids: Id; gid: Id }) =>
  kel_get(paths.gossipDelete, params, undefined, lasting)

interface FoldedPage {
  page: number
  count?: number
  fid?: unknown
  gid?: unknown
}

/** Of a post or, with a `gid`, of an anonymous one. */
export const fetchFoldedCommentsApi = ({ fid, gid, page, count = 10 }: FoldedPage) =>
  (gid === undefined
    ? kel_get(paths.feedFolded, { fid, page })
    : kel_get(paths.gossipFolded, { gid, page, count })
  ).then(readAs(commentListEnvelope))

interface Unwill {
  cid: Id
  cancel: 0 | 1
}

const unwillReply = record({ data: record({ is_landlord: flag }) })

/** The member thinks little of a comment, or takes that back. The author of the post sinks it for all. */
export const unwillCmtApi = ({ cid, cancel }: Unwill) =>
  kel_get(paths.feedUnwill, { cid, cancel }, undefined, lasting).then(readAs(unwillReply))

export const unwillGossipCmtApi = ({ cid, cancel }: Unwill) =>
  kel_get(paths.gossipUnwill, { cid, cancel }, undefined, lasting).then(readAs(unwillReply))
