/*
 * Checks the start and end of a job or of studies, saves them, and tells the member by toast how
 * it went. Both exported functions lead to `saveDates`, where the kind picks the checks, the event
 * names and the update code. The first fault found ends the attempt before a request is made.
 * After a save the host gets the new user before the other pages are told of the change.
 */
import { toJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import type { EduExp } from '@/core/member/EduExp'
import type { WorkExp } from '@/core/member/WorkExp'
import { showProgressWithDefaultTips } from '@/core/message/progress'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import type { PageContextValue } from '@/core/page/PageContext'
import { cmpTimes, isFutureMouth } from '@/core/util/months'
import { contact_detail_new_ping } from '@/page/person/contact_detail_new_ping'
import { broadcastExpChange } from '@/page/person/editExperience'
import { type ExpKind, postUpdateBg, updateCodes } from '@/page/person/postUpdateBg'

type Page = Pick<PageContextValue, 'req' | 'auth_info'>
type Dated = Pick<WorkExp, 'id' | 'start_date' | 'end_date'>

/** What keeps the dates from being saved. */
const faults = {
  // The order decides which single message appears: with both dates missing, the member is asked
  // for the end. The two dates are compared only once both are there.
  work({ start_date, end_date }: Dated) {
    if (!end_date) return '请选择离职时间'
    if (isFutureMouth(end_date)) return '离职时间不能大于当前时间'
    if (start_date && cmpTimes(start_date, end_date) === 1) return '入职时间不能大于离职时间'
    if (!start_date) return '请选择入职时间'
    return isFutureMouth(start_date) ? '入职时间不能大于当前时间' : undefined
  },
  /** Studies may end in a year to come. Newer hosts let choose both dates at once. */
  education({ start_date, end_date }: Dated) {
    // Looked up at each check, as it only changes the wording: with the range picker a missing
    // date asks for the whole time, without it for the start or the end.
    const hasRangePicker = Boolean(KeltoNative.showPickerEX)
    if (!end_date) return hasRangePicker ? '请选择在校时间' : '请选择在校结束时间'
    if (start_date && cmpTimes(start_date, end_date) === 1) return '开始时间不能大于结束时间'
    if (!start_date) return hasRangePicker ? '请选择在校时间' : '请选择在校开始时间'
    // Only the start is held against the present, so an end still to come passes.
    return isFutureMouth(start_date) ? '开始时间不能大于当前时间' : undefined
  },
}

/**
 * `asked` goes with the request itself, `saved` is recorded only after it has succeeded.
 */
const names = {
  work: {
    key: 'workExpCardFillDate',
    asked: 'profile_detail_work_exp_fill_date_save_req',
    saved: 'profile_work_exp_fill_date_save_success',
  },
  education: {
    key: 'eduExpCardFillDate',
    asked: 'profile_detail_edu_exp_fill_date_save_req',
    saved: 'profile_detail_edu_exp_fill_date_save_success',
  },
}

async function saveDates(kind: ExpKind, exp?: Dated | null, context?: Page | null, tipType?: string) {
  // Both may be missing by type, and all that follows reads from them.
  if (!exp || !context) return toast('参数错误')
  const fault = faults[kind](exp)
  if (fault) return toast(fault)
  const { key, asked, saved } = names[kind]
  const request = postUpdateBg({
    t: updateCodes[kind].update,
    infos: exp,
    fields: { need_check_list: toJson([]) },
    context,
    key,
    event_name: asked,
  })
  try {
    // Awaited inside the `try`, so that a refused save lands in the `catch` and neither the ping
    // nor the success toast follows.
    const { user } = await showProgressWithDefaultTips(request)
    if (user) KeltoNative.updateMyInfo?.(user, true)
    contact_detail_new_ping({ event_name: saved, req: context.req, tipType })
    toast('时间添加成功')
    broadcastExpChange({ id: exp.id, isWork: kind === 'work' })
  } catch (error) {
    toast_error_handler(error, '时间保存失败')
  }
}

/** Saves a job with its dates, as it is given, and says how it went. */
export const saveExpDate = (exp?: WorkExp | null, context?: Page | null, tipType = '') =>
  saveDates('work', exp, context, tipType)

/** The same for studies. */
export function saveEduExpDate(exp?: EduExp | null, context?: Page | null, tipType = '') {
  // Recorded before any check, so attempts that end at a fault count too. The context may still be
  // missing here, hence the `?.`.
  contact_detail_new_ping({ event_name: 'profile_detail_edu_exp_fill_date_save', req: context?.req, tipType })
  return saveDates('education', exp, context, tipType)
}
