import { cueFollowChanged } from '@/core/events/cueFollowChanged'
import { toast } from '@/core/message/toast'
import { err_to_msg } from '@/core/request/RequestError'
import { cueOneApi } from '@/page/network/cueOneApi'

/** What the member reads. An empty text says nothing. */
export interface CueWords {
  cueToast?: string
  unCueToast?: string
  /** In the place of the server's reason. */
  refusal?: string
}

type Wanted = boolean | number

/**
 * Follows a member, or with `wanted` 0 no longer, and tells every open page. Answers what holds then, 1 or 0, or nothing
 * where the server refused: the member knows by then.
 */
export async function cue(
  { react_id }: { react_id?: string },
  uid: number | string,
  wanted: Wanted,
  { cueToast = '关注成功', unCueToast = '已取消关注', refusal }: CueWords = {},
) {
  const follow = wanted ? 1 : 0
  try {
    await cueOneApi({ cued_uid: uid, follow })
  } catch (error) {
    toast(refusal ?? err_to_msg(error, '网络异常'))
    return undefined
  }
  const done = follow ? cueToast : unCueToast
  if (done) toast(done)
  // Web pages get the flag as the caller has it.
  cueFollowChanged.send({ react_id, followed: wanted as number, cue_id: uid })
  return follow
}
