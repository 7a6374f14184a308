import { currentPage } from '@/core/page/currentPage'
import { cue } from '@/page/network/cue'

interface Following {
  /** Whether the viewer follows the member now: then that ends. */
  is_follow: boolean | number
  uid2: number | string
}

/** Follows a member's posts, or no longer. Answers whether that was done. */
export default async function followAction({ is_follow, uid2 }: Following) {
  return (await cue(currentPage, uid2, is_follow ? 0 : 1)) !== undefined
}
