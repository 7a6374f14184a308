/*
 * Sends one feed_comment_success event, put together from the store, the sent input and the
 * comment it answers.
 */
import { trackEvent } from '@/core/tracking/trackEvent'
import type { ReplyTarget } from '@/page/content/comment/store/CommentHost'
import type { Level1Store } from '@/page/content/comment/store/Level1Store'
import type { CommentSendInput } from '@/page/record/comment/CommentSendInput'
import type { CommentUserName } from '@/page/record/comment/CommentUserName'

/** Records a comment that was sent from a page of all comments, and whom it answers. */
export function trackSent(
  { query, srcPingArgs }: Level1Store,
  { pic_ids, auto_spread }: CommentSendInput,
  target: ReplyTarget | null,
  name?: CommentUserName,
) {
  // Later spreads win, so srcPingArgs can replace the fields above it. An answer to a level 2
  // comment gives lv1_cid and lv2_cid, one to a level 1 comment gives lv1_cid alone, and a null
  // target adds nothing.
  trackEvent('feed_comment_success', {
    fid: query.id,
    fr: query.fr || query.from,
    extra_tab: query.extra_tab,
    identity: name?.username_type,
    picture: pic_ids ? 1 : 0,
    forword: auto_spread,
    ...srcPingArgs,
    ...(target?.isLv2 ? { lv1_cid: target.cidLv1, lv2_cid: target.id } : target && { lv1_cid: target.id }),
  })
}
