import { isNotNil } from 'es-toolkit'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** A post that is shown for a short time only, whatever the field says. */
export const isBurnAfterReadGossip = (post?: Gossip) => isNotNil(post?.is_burn_after_read)
