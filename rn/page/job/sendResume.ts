import { AppConfig } from '@/core/config/AppConfig'
import { broadcastOf } from '@/core/events/broadcastOf'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { record } from '@/core/record/record'
import { id, number, text } from '@/core/record/values'
import { kel_post } from '@/core/request/kel_get'
import { err_to_msg } from '@/core/request/RequestError'
import { ping } from '@/core/tracking/ping'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { openEditEduExp, openEditWorkExp } from '@/page/profile/edit/editExperience'

interface ResumeQuery {
  ejid?: string
  fr?: unknown
  traceid?: string
  /** 0: it is complete, and need not be looked at. */
  resume_check?: 0
  [field: string]: unknown
}

/** The member has sent a resume for a job. */
export const resumeSent = broadcastOf({
  action: 'jobdetail_strong_intention',
  data: record({ intention_type: text, jid: id }, 'jid'),
})

export const postSendResume = (query: ResumeQuery) =>
  kel_post('sdk/jobs/job/send_resume', query, AppConfig.node, { outlivesPage: true })

/** What the member thinks of a job that was recommended. */
export const groundhogPingback = (feedback: ResumeQuery & { feedback: number }) => ping('groundhog_pingback', feedback)

const wanted = 5

const refusal = record({ missing_code: number })

/** What a resume may lack, and where it is filled in. */
const missingParts: Record<number, { text: string; confirm: string; open: (ejid?: string) => void } | undefined> = {
  97: {
    text: '99%薪水翻倍的人都认真写简历，快去完善工作经历吧！',
    confirm: '完善工作经历',
    open: () => openEditWorkExp(-1),
  },
  9897: {
    text: '90%成功跳槽人都认真写简历，快去填写吧！',
    confirm: '完善简历',
    open: ejid => openNodePage('resume', { ejid }),
  },
  98: {
    text: '90%成功跳槽人都认真写简历，快去填写教育经历吧！',
    confirm: '完善教育简历',
    open: () => openEditEduExp(-1),
  },
}

/** Says why a resume was not sent, and leads to what it lacks. */
export function showResumeMissingDialog(error: unknown, ejid?: string) {
  const { missing_code = 0 } = refusal((error as { err_body?: unknown } | null)?.err_body) ?? {}
  const missing = missingParts[missing_code]
  if (!missing) return toast(err_to_msg(error, '稍后再试'))
  showDialog('', missing.text, [{ text: '取消' }, { text: missing.confirm, onPress: () => missing.open(ejid) }], true)
}

interface Sending extends Pick<ResumeQuery, 'fr' | 'resume_check'> {
  job: JobCardRecord
}

/** Sends the member's resume for a job. Answers whether it went through; the member is told either way. */
export async function sendResume({ job: { id: jid, ejid, traceid }, fr, ...check }: Sending) {
  groundhogPingback({ ejid, fr, feedback: wanted })
  try {
    await postSendResume({ ejid, fr, traceid, ...check })
  } catch (error) {
    showResumeMissingDialog(error, ejid)
    return false
  }
  toast('已通知招聘方联系你')
  if (jid !== undefined) resumeSent.send({ intention_type: 'send_resume', jid })
  return true
}
