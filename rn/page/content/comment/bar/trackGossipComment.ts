import { logV2 } from '@/core/tracking/pingUrls'
import { nameTypeWord } from '@/page/content/comment/userNames'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'

interface Sent {
  react_id: string
  gid?: number | string
  /** Names the page. */
  page_belong: string
  /** Under which kind of name it was written. */
  username_type?: number
  /** Where the member came from. */
  srcPingArgs?: object
}

/** Records a comment that was sent on an anonymous post. */
export const trackGossipComment = (sent: Sent, { pic_ids, auto_spread }: CommentSendInput) =>
  logV2(sent.react_id, 'gossip_detail_comment_pub', {
    rn: 1,
    gossip_extra: nameTypeWord(sent.username_type),
    gid: sent.gid,
    page_belong: sent.page_belong,
    identity: sent.username_type,
    picture: pic_ids ? 1 : 0,
    forword: auto_spread,
    ...sent.srcPingArgs,
  })
