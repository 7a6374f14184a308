import { kel_get } from '@/core/request/kel_get'

// Comments that the assistant offers. The first path is ours until the server's own is known.

const base = 'go_gossip_zephrin/external/v2/ai_comment'

/** `getGuideComments` reads the reply. */
export const fetchGuideComments = (params: { content_id: number; content_type: 1 | 2 }) =>
  kel_get(`${base}/guide_comments`, params)

/** Posts that go with a comment of the assistant. */
export const fetchCommentRelatedFeeds = (params: object) => kel_get(`${base}/rec_feeds`, params)
