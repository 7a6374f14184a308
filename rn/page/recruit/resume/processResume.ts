import { openAfterAsking } from '@/core/form/openAfterAsking'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { MARK_NOT_FIT, PASS_PRIMARY_FILTER, RECOVER_PASS_FILTER, VIEWED } from '@/page/recruit/recruiterConstants'
import { resumeHandled } from '@/page/recruit/talent/resumeHandled'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { workbenchGet } from '@/page/recruit/talent/workbenchGet'

export type ResumeAction =
  typeof PASS_PRIMARY_FILTER | typeof MARK_NOT_FIT | typeof RECOVER_PASS_FILTER | typeof VIEWED | 'phone'

const flags: Record<ResumeAction, object> = {
  [PASS_PRIMARY_FILTER]: { pass_primary_filter: 1 },
  [MARK_NOT_FIT]: { mark_not_fit: 1 },
  [RECOVER_PASS_FILTER]: { recover_pass_filter: 1 },
  [VIEWED]: { viewed: 1 },
  phone: { phone: 1 },
}

const done: Partial<Record<ResumeAction, string>> = {
  [PASS_PRIMARY_FILTER]: '已标记为“通过初筛”',
  [MARK_NOT_FIT]: '已标记为“不合适”',
  [RECOVER_PASS_FILTER]: '已恢复初筛',
}

interface Options {
  /** The source: the route's `fr`, or else "recruit_resume" for a card and "IM_resume_card" for the bar. */
  fr?: string
  did?: number | string
  unmatch_type?: string
}

/**
 * Decides on an application. Once the server has agreed, `resumeHandled` tells all lists, that of the card too: it writes
 * the new status into the record, and a list of applicants lets the card leave. Answers whether it was done; a refusal is
 * a toast, and everybody stays where they were. One at a time for each application.
 */
export const processResume = (item: TalentItem, action: ResumeAction, options: Options = {}) =>
  openAfterAsking(`${action} for ${item.uid} ${item.ejid}`, async () => {
    const { uid, ejid = '', jid } = item
    const params = { uid2: uid, ejid, fr: 'recruit_resume', ...flags[action], ...options }
    try {
      const reply = await workbenchGet('sdk/jobs/jobs_resume_process', params, { outlivesPage: action !== VIEWED })
      if (reply.result !== 'ok') throw '操作失败'
      if (action === VIEWED) return true
      if (done[action]) toast(done[action])
      resumeHandled.send({ uid, ejid, jid, ptype: action })
      return true
    } catch (error) {
      if (action !== VIEWED) toast_error_handler(error, '操作失败')
      return false
    }
  })
