import { toast } from '@/core/message/toast'
import { pingWithSeat } from '@/page/recruit/contact/talentRecords'
import { openRecruiterPage } from '@/page/recruit/openRecruiterPage'

/** Opens the web page for a new one, unless there is no room for it. */
export function addSubscription(isFull: boolean, fr: string) {
  if (isFull) return toast('订阅数已达上限')
  pingWithSeat('tab3_joblist_add_subscribe', {})
  openRecruiterPage('jobs/b/job_talent_subscribe_add', { fr }, { title: '添加订阅' })
}
