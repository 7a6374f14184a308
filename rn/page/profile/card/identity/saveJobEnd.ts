/*
 * Sends one job back with a new end date while progress is shown, then passes the reply's user to
 * the host and to the caller. The ping, the toast and the broadcast come only after the request
 * has succeeded. A failure in those steps ends in an error toast and undefined, so a caller can
 * treat any missing record as nothing to take over.
 */
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { readUserV3, type UserV3 } from '@/core/member/UserV3'
import type { WorkExp } from '@/core/member/WorkExp'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { broadcastExpChange } from '@/page/person/editExperience'
import { postUpdateBg, updateCodes } from '@/page/person/postUpdateBg'

/** Saves when a job has ended, and says how it went. Answers the member's new record. */
export async function saveJobEnd(job: WorkExp, end_date: string, context: PageContextValue) {
  // The whole job goes along, and end_date stands after the spread so that the new value replaces
  // the one the job carries.
  const request = postUpdateBg({
    t: updateCodes.work.update,
    infos: { ...job, end_date },
    fields: { need_check_list: toJson([]) },
    context,
    key: 'eduExpCardFillDate',
    event_name: 'profile_detail_edu_exp_fill_date_save_req',
  })
  try {
    const { user } = await showProgressWithDefaultTips(request)
    if (user) KeltoNative.updateMyInfo?.(user, true)
    contact_detail_new_ping({
      event_name: 'profile_detail_edu_exp_fill_date_save_success',
      req: context.req,
      tipType: 'profile_card_edit_exp_end_time',
    })
    toast('时间修改成功')
    broadcastExpChange({ id: job.id, isWork: true })
    return readUserV3(user) as UserV3 | undefined
  } catch (error) {
    toast_error_handler(error, '时间保存失败')
    return undefined
  }
}
