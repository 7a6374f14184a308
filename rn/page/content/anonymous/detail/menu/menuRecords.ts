import type { Gossip } from '@/page/record/gossip/Gossip'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

/** Marks what is recorded of a post that shows for a short time only. */
export const shortLivedField = (post: Gossip) => (isBurnAfterReadGossip(post) ? { type: 'burn_after_read' } : {})

/** Goes with what is recorded of the menu. */
export const contentFields = (post: Gossip) => ({ content_id: post.id, content_type: 2, ...shortLivedField(post) })
