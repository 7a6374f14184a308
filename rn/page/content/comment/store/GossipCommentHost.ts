import type { CommentHost } from '@/page/content/comment/store/CommentHost'
import type { GossipHeader } from '@/page/content/gossip/api/getDetailHeaderApi'

/** What the comments of an anonymous post ask of the store of their page. */
export interface GossipCommentHost extends CommentHost {
  /** The post, and whether the member may only look at its circle. */
  headerData: GossipHeader
  /** Names the pages of what is scored. */
  type?: string
}
