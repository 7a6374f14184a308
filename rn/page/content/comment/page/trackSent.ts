import { trackEvent } from '@/core/tracking/trackEvent'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'

/** Records a comment that was sent from a page of all comments, and whom it answers. */
export function trackSent(
  { query, currentUserType, srcPingArgs }: Level1Store,
  { pic_ids, auto_spread }: CommentSendInput,
  target: ReplyTarget | null,
) {
  trackEvent('feed_comment_success', {
    fid: query.id,
    fr: query.fr || query.from,
    extra_tab: query.extra_tab,
    identity: currentUserType,
    picture: pic_ids ? 1 : 0,
    forword: auto_spread,
    ...srcPingArgs,
    ...(target?.isLv2 ? { lv1_cid: target.cidLv1, lv2_cid: target.id } : target && { lv1_cid: target.id }),
  })
}
