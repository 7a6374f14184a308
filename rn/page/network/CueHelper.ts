import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'
import { cueOneApi } from '@/page/network/cueOneApi'

interface CueOptions {
  /** Whom to follow, or no longer. */
  uid: number | string
  /** Whether the member wants to follow. */
  targetCueStatus: boolean | number
  /** The page that asks. */
  react_id: string
  /** Gets 1 after following, else 0. */
  onSuccess?: (follow: number) => void
  cueToast?: string
  unCueToast?: string
}

export const CueHelper = {
  /** Follows a member, or no longer, and tells every open page. Never fails: what goes wrong is told here. */
  async cueOne({
    uid,
    targetCueStatus,
    react_id,
    onSuccess,
    cueToast = '关注成功',
    unCueToast = '已取消关注',
  }: CueOptions) {
    const follow = targetCueStatus ? 1 : 0
    try {
      await cueOneApi({ cued_uid: uid, follow })
    } catch (error) {
      toast(err_to_msg(error, '网络异常'))
      return
    }
    toast(follow ? cueToast : unCueToast)
    // Web pages get the flag as the caller has it.
    cueFollowChanged.send({ react_id, followed: targetCueStatus as number, cue_id: uid })
    onSuccess?.(follow)
  },

  /** Hears of each change, with 1 or 0. */
  addListener: (callback: (cue_id: number | string, followed: number) => void) => ({
    remove: cueFollowChanged.hear(({ cue_id, followed = 0 }) => callback(cue_id, followed)),
  }),
}
