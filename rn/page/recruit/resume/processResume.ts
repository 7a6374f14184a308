import { openAfterAsking } from '@/core/form/openAfterAsking'
import { hostDid } from '@/core/host/hostDid'
import { KeltoNative } from '@/core/host/KeltoNative'
import { tellOldHost } from '@/core/message/tellOldHost'
import { toast } from '@/core/message/toast'
import { toast_error_handler } from '@/core/message/toast_error_handler'
import { readAs, record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { fetch_timeout } from '@/core/request/fetch_timeout'
import { MARK_NOT_FIT, PASS_PRIMARY_FILTER, RECOVER_PASS_FILTER, VIEWED } from '@/page/recruit/recruiterConstants'
import { noteDecision } from '@/page/recruit/resume/decisionsOnWay'
import { isApplication } from '@/page/recruit/talent/followTalents'
import { type HandledResume, resumeHandled } from '@/page/recruit/talent/resumeHandled'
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

const done = {
  [PASS_PRIMARY_FILTER]: '已标记为“通过初筛”',
  [MARK_NOT_FIT]: '已标记为“不合适”',
  [RECOVER_PASS_FILTER]: '已恢复初筛',
}

export interface ResumeOptions {
  /** The source: the route's `fr`, or else "recruit_resume" for a card and "IM_resume_card" for the bar. */
  fr?: string
  did?: number | string
  unmatch_type?: string
  /** Where the résumé stands in the list that has opened this page. The server does not ask for it. */
  index?: number
}

/**
 * Decides on an application. Once the server has agreed, `resumeHandled` tells all lists, that of the card too: it writes
 * the new status into the record, and a list of applicants lets the card leave. Answers whether it was done; a refusal is
 * a toast, and everybody stays where they were. One at a time for each application. "phone" dials the number that the
 * server answers.
 */
export const processResume = (item: TalentItem, action: ResumeAction, { index, ...options }: ResumeOptions = {}) => {
  const { uid, ejid = '', jid, recent_dc_chat: recent_dc_chat1, group_name } = item
  const params = { uid2: uid, ejid, fr: 'recruit_resume', ...flags[action], ...options }
  const ask = () => askServer(params, action !== VIEWED)
  if (action === VIEWED) {
    return ask().then(
      () => true,
      () => false,
    )
  }
  return openAfterAsking(`${action === 'phone' ? 'phone' : 'decision'} of ${uid} ${ejid}`, () => {
    const decision = ask().then(
      ({ mobile }) => {
        if (action === 'phone') dial(mobile)
        else toast(done[action])
        return true
      },
      error => {
        toast_error_handler(error, '操作失败')
        return false
      },
    )
    const told = decision.then(async isDone => {
      if (isDone) await tellLists({ uid, ptype: action, ejid, index, jid, recent_dc_chat1, group_name })
      return isDone
    })
    noteDecision(told)
    return decision
  })
}

/** The server writes 0 where there is no number. */
function dial(mobile = '') {
  if (Number(mobile) === 0) toast('暂时无法拨打电话')
  else if (!hostDid(KeltoNative.call_phone, mobile)) tellOldHost()
}

const readAnswer = readAs(record({ mobile: text }))

async function askServer(params: object, outlivesPage: boolean) {
  const reply = await workbenchGet('sdk/jobs/jobs_resume_process', params, { outlivesPage })
  if (reply.result !== 'ok') throw '操作失败'
  return readAnswer(reply)
}

/** Some hosts hand on nothing by that name. */
const longestWay = 1000

/** Ends when they have heard it. */
async function tellLists(message: HandledResume) {
  let stop = () => {}
  const heard = new Promise<boolean>(resolve => {
    stop = resumeHandled.hear(told => {
      if (isApplication(message, told)) resolve(true)
    })
  })
  // Of a page that a list has opened, the host's own lists expect it too.
  const ways = message.index === undefined ? [] : [resumeHandled.send]
  for (const send of [...ways, resumeHandled.sendToPages]) {
    send(message)
    if (await fetch_timeout(heard, longestWay).catch(() => false)) break
  }
  stop()
}
