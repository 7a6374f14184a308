import { currentPage } from '@/core/page/currentPage'
import { CueHelper } from '@/page/network/CueHelper'

interface Following {
  /** Whether the viewer follows the member now: then that ends. */
  is_follow: boolean | number
  uid2: number | string
}

/** Follows a member's posts, or no longer. Answers whether that was done. */
export default async function followAction({ is_follow, uid2 }: Following) {
  let isDone = false
  const onSuccess = () => {
    isDone = true
  }
  await CueHelper.cueOne({ uid: uid2, targetCueStatus: is_follow ? 0 : 1, react_id: currentPage.react_id, onSuccess })
  return isDone
}
