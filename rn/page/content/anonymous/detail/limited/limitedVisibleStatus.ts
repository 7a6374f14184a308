import type { Gossip } from '@/page/record/gossip/Gossip'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

/** Who wrote the post may always read it. */
const own = 1
/** The reader's time runs. */
export const timed = 2

/** 0 for a post that stays. */
export const getBurnAfterReadStatus = (post?: Gossip) =>
  isBurnAfterReadGossip(post) ? post?.burn_after_read_info?.status || timed : 0

export const isTimed = (post?: Gossip) => isBurnAfterReadGossip(post) && getBurnAfterReadStatus(post) !== own

/** Who leaves the post does not see it again, and is told so first. */
export const shouldWarnBeforeLeavingLimitedVisible = (post: Gossip | undefined, isHidden: boolean) =>
  getBurnAfterReadStatus(post) === timed && !isHidden
