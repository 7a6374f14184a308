/*
 * Turns a medal's status into the one step open to the member and sends it. A table gives the
 * label, the message and the status that follows. A failed request still counts as done if reading
 * the medal again shows that status. The changed medal is broadcast before the toast.
 */
import { useSending } from '@/core/form/useSending'
import type { MedalItem } from '@/core/member/medalItem'
import { toast } from '@/core/message/toast'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { MedalStatusBroadcast } from '@/page/growth/medal/MedalStatusBroadcast'
import { getMedalInfoApi, giveMedalApi, updateMedalStatusApi } from '@/page/growth/medal/medalApi'
import { getMedalStatus, getWearStatus } from '@/page/growth/medal/medals'

const actions: Record<number, { label: string; done: string; next: number }> = {
  1: { label: '领取徽章', done: '领取成功', next: 2 },
  2: { label: '佩戴徽章', done: '佩戴成功', next: 3 },
  3: { label: '取下徽章', done: '已取下', next: 4 },
  4: { label: '佩戴徽章', done: '佩戴成功', next: 3 },
}

/** What the member can do with a medal. All pages hear of it once the server has agreed. */
export function useMedalAction(medal: MedalItem) {
  const { medal_id, status = 0 } = medal
  // Status 0 is not in the table, so the hook then returns undefined.
  const action = actions[status]
  const { isSending, send } = useSending(async () => {
    if (!action) return
    const wearStatus = getWearStatus(action.next)
    const changing = status === 1 ? giveMedalApi(medal_id) : updateMedalStatusApi({ medal_id, status: wearStatus })
    const { medal: now } = await changing.catch(async failure => {
      // An answer that was lost may have changed it all the same.
      const info = await getMedalInfoApi(medal_id).catch(() => undefined)
      if (info?.medal.status !== action.next) throw failure
      return info
    })
    // If the answer has no status, the one sent is translated back: 4 went out as 2 and returns as
    // 4.
    MedalStatusBroadcast.broadcastStatusChange({ ...medal, ...now, status: now?.status ?? getMedalStatus(wearStatus) })
    toast(action.done)
  })
  const tap = useDeliberateTap(status, send)
  return action && { label: action.label, isSending, send: tap }
}
