import type { Gossip } from '@/page/content/record/gossip/Gossip'

/** A post that is shown for a short time only, whatever the field says. */
export const isBurnAfterReadGossip = (post?: Gossip) => post?.is_burn_after_read !== undefined
