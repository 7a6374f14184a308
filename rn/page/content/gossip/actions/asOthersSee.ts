import { omit } from 'es-toolkit'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** What the server tells the author alone, and what the phone knows of a post on its way. */
const authorsOwn = [
  ...(['is_my_gossip', 'unwill_v2', 'burn_after_read_info'] as const),
  ...(['local_task_status', 'publish_progress', 'publish_error_msg', 'lcoal_task_error_str_key'] as const),
  ...(['publish_tip', 'publish_tip_new', 'publish_tip_for_fakename', 'push_tip'] as const),
  ...(['show_update_uniqname_guide', 'make_rand_nickname'] as const),
]

/** A copy that does not say that whoever hands it on has written it, or what it quotes. */
export function asOthersSee(post: Gossip): Gossip {
  const { shared_gossip, special_post_info, ...card } = omit(post, authorsOwn)
  return {
    ...card,
    ...(shared_gossip && { shared_gossip: asOthersSee(shared_gossip) }),
    ...(special_post_info && { special_post_info: omit(special_post_info, ['browse_count', 'view_count']) }),
  }
}
