import { kel_post } from '@/core/request/kel_get'

interface Following {
  topic_id?: number | string
  /** Whether the member follows it now: then they no longer will. */
  is_sub: 0 | 1
  /** The list. */
  fr?: string
}

/** Follows a question, or no longer does. The path is ours until the server's own is known. */
export const followQuestion = (question: Following) =>
  kel_post('/go_gossip_zephrin/external/v2/follow_asking', question)
