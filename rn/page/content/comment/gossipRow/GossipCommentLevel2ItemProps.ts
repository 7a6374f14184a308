import type { PageContextValue } from '@/core/page/PageContext'
import type { unwillGossipCmtApi } from '@/page/content/comment/api/detailCommentApi'
import type { CommentRecord } from '@/page/record/comment/CommentRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

export interface GossipCommentLike {
  context: PageContextValue
  /** The comment's author. */
  u?: number | string
  /** The new state. */
  like: 0 | 1
  cid: CommentRecord['id']
  index: number
}

export interface GossipCommentLevel2ItemProps {
  data: CommentRecord
  /** So many answers stand below the comment: they go with it. */
  replyCnt?: number
  /** Rejects when the server refuses. */
  fetchCommentLike: (liked: GossipCommentLike) => Promise<unknown>
  /** The same for a comment that the member thinks little of. Without it the server alone is asked. */
  fetchCommentUnwill?: typeof unwillGossipCmtApi
  /** Rejects when the comment stays, and has told why. */
  deleteComment: (deleted: { context: PageContextValue; cids: CommentRecord['id'] }) => Promise<unknown>
  /** The comment is to be answered. Without it the page of its answers opens. */
  clickComment?: (extra: { area: number; keyboard?: 0 | 1 }) => void
  /** "commentLv2" for the comment whose answers the page shows below. */
  fromPage?: string
  /** So many are shown of a long text, 7 unless given. 0 never folds it. */
  numberOfLines?: number
  index?: number
  type?: 'reply'
  gossip_card?: Gossip
  /** Fields of the page for the records of sharing. */
  gossip_ping_params?: object
  /** Opens the anonymous profile of the comment's author. */
  clickHeaderIcon?: () => void
  showShareIcon?: boolean
}
