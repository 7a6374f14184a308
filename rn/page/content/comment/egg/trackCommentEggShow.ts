/*
 * Records that an egg was shown, under a title that names what started it: the source 'click'
 * gives `content_detail.comment_click_egg_show.show`. A missing post id is sent as empty text.
 */
import { trackEvent } from '@/core/tracking/trackEvent'
import type { CommentEggPlay } from '@/page/content/comment/egg/CommentEggPlaybackStore'

interface Shown extends CommentEggPlay {
  contentId?: number | string
  contentType: 'feed' | 'gossip'
}

export const trackCommentEggShow = ({ contentId = '', commentId, contentType, source, config }: Shown) =>
  trackEvent(`content_detail.comment_${source}_egg_show.show`, {
    content_id: String(contentId),
    comment_id: String(commentId),
    animation: config.name,
    content_type: contentType,
  })
