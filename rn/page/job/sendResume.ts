import { AppConfig } from '@/core/config/AppConfig'
import { loading } from '@/core/message/progress'
import { showDialog } from '@/core/message/showDialog'
import { toast } from '@/core/message/toast'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import type { AuthInfo } from '@/core/page/AuthInfo'
import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import { asItCame, idIfAny, number } from '@/core/record/values'
import { mainRequest } from '@/core/request/mainRequest'
import { messageOf } from '@/core/request/Reply'
import { type RequestError, refusalText } from '@/core/request/RequestError'
import { forMember, forRun } from '@/core/storage/runMemory'
import { ping } from '@/core/tracking/ping'
import { reportSlip } from '@/core/tracking/reportSlip'
import { appendParams } from '@/core/util/urls'
import { saveDeliveryResumeSuccessIds } from '@/page/job/deliveredJobs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { resumeDelivered, strongIntention } from '@/page/job/jobBroadcasts'
import { getJobStatus } from '@/page/job/jobStatus'
import { getJob, mayReachEmployer } from '@/page/job/mayReachEmployer'
import { openEditEduExp, openEditWorkExp } from '@/page/person/editExperience'

interface ResumeQuery {
  ejid?: string
  fr?: unknown
  traceid?: string
  /** 0: it is complete, and need not be looked at. */
  resume_check?: 0
  [field: string]: unknown
}

export async function postSendResume(query: ResumeQuery) {
  const options = { method: 'POST', outlivesPage: true } as const
  // Older hosts hand on what a refusal says only as a reply.
  const reply = await mainRequest(
    appendParams('sdk/jobs/job/send_resume', query),
    null,
    AppConfig.node,
    options,
    () => true,
  )
  if (reply.result === 'ok') return
  const msg = messageOf(reply)
  throw { ...reply, msg, message: msg, err_body: reply } satisfies RequestError
}

/** What the member thinks of a job that was recommended. */
export const groundhogPingback = (auth_info: Partial<AuthInfo>, feedback: ResumeQuery & { feedback: number }) =>
  ping('groundhog_pingback', { ...feedback, ...auth_info })

const wanted = 5

const refusal = record({
  missing_code: number,
  /** The job that lacks something: its record, or its number. */
  work_exp: asItCame<unknown>(),
  work_exp_candidate: asItCame<unknown>(),
})

type Refusal = NonNullable<ReturnType<typeof refusal>>

const withId = record({ id: idIfAny }, 'id')
const incompleteJob = ({ work_exp, work_exp_candidate }: Refusal) =>
  withId(work_exp)?.id ?? idIfAny(work_exp) ?? idIfAny(work_exp_candidate) ?? -1

/** What a resume may lack, and where it is filled in. */
const missingParts = {
  97: {
    text: '99%薪水翻倍的人都认真写简历，快去完善工作经历吧！',
    confirm: '完善工作经历',
    open: (_ejid?: string, refused: Refusal = {}) => void openEditWorkExp(incompleteJob(refused)),
  },
  9897: {
    text: '90%成功跳槽人都认真写简历，快去填写吧！',
    confirm: '完善简历',
    open: (ejid?: string) => void openNodePage('resume', { ejid }),
  },
  98: {
    text: '90%成功跳槽人都认真写简历，快去填写教育经历吧！',
    confirm: '完善教育简历',
    open: () => void openEditEduExp(-1),
  },
}

const isMissing = (code?: number): code is keyof typeof missingParts => Object.hasOwn(missingParts, Number(code))

/** Pages that know a better way to the resume than its web page. */
interface Ways {
  openResume?: () => void
  /** How the page records a refusal. */
  track?: (event_name: string, fields: Record<string, unknown>) => void
  /** How the page shows any other failure. */
  tell?: (error: unknown) => void
}

const tellReason = (error: unknown) => reportSlip(error) || toast(refusalText(error, '稍后再试'))

/** Says why a resume was not sent, and leads to what it lacks. */
export function showResumeMissingDialog(error: unknown, ejid?: string, ways: Ways = {}) {
  const { openResume, track = ping, tell = tellReason } = ways
  const refused = refusal(error) ?? {}
  const { missing_code, work_exp = '', work_exp_candidate = '' } = refused
  const missing = { resume_missing_code: missing_code, work_exp, work_exp_candidate }
  track('job_check_resume_missing_code', { datatime: Date.now(), ...missing })
  if (!isMissing(missing_code)) return tell(error)

  const { text, confirm, open } = missingParts[missing_code]
  const onPress = () => (missing_code === 9897 && openResume ? openResume() : open(ejid, refused))
  showDialog('', text, [{ text: '取消' }, { text: confirm, onPress }], true)
}

/** No page offers to send another one. */
function tellDelivered(ejid?: string) {
  if (!ejid) return
  saveDeliveryResumeSuccessIds(ejid)
  resumeDelivered.send([ejid])
}

interface Sending extends Ways {
  job: Pick<JobCardRecord, 'id' | 'ejid' | 'traceid' | 'company' | 'cid'>
  /** The source that the request tells. */
  fr?: unknown
  /** The one that the report before it tells, where that is another. */
  reportedFr?: unknown
  /** Further fields of that report. */
  report?: object
  resume_check?: 0
  /** Further fields of the request. */
  query?: object
  /** Of the progress view, which comes after the questions: it would cover them. None without it. */
  progress?: string
  /** What the member is told; nothing when empty. */
  success?: string
  /** It has arrived, and the member does not know it yet. */
  onSent?: () => void
  /** Hears why it was not sent, which the member is told anyway. */
  onRefused?: (error: unknown) => void
}

export const deliveredText = '已通知招聘方联系你'

const underWay = forRun(() => new Map<string, Promise<boolean>>())

/** Jobs for which a resume has left in this run. It may have arrived although no answer came. */
const tried = forMember(() => new Set<string>())

const hasArrived = async (ejid: string) => getJobStatus(await getJob(ejid)) === 'delivered'

/**
 * The one way to send the member's resume for a job. Answers whether it went through; the member is told either way, and
 * so is every page. Whoever asks again while it is on its way gets the same answer.
 */
export function sendResume(sending: Sending): Promise<boolean> {
  // Some openers know only the job's other number.
  const key = sending.job.ejid || `${sending.job.id}`
  const sent = underWay().get(key) ?? send(sending).finally(() => underWay().delete(key))
  underWay().set(key, sent)
  return sent
}

async function send({ job, fr, reportedFr = fr, query, success = deliveredText, ...options }: Sending) {
  if (!(await mayReachEmployer(job, '把简历发给它'))) return false
  const { id: jid, ejid = '', traceid } = job
  const { resume_check, openResume, track, tell, report, progress, onSent, onRefused } = options
  const deliver = async () => {
    if (ejid && tried().has(ejid) && (await hasArrived(ejid))) return
    groundhogPingback(currentPage.auth_info, { ejid, fr: reportedFr, feedback: wanted, ...report })
    tried().add(ejid)
    await postSendResume({ ejid, fr, traceid, ...query, ...(resume_check === 0 && { resume_check }) })
  }
  try {
    await (progress ? loading(progress, deliver()) : deliver())
  } catch (error) {
    onRefused?.(error)
    showResumeMissingDialog(error, ejid, { openResume, track, tell })
    return false
  }
  tellDelivered(ejid)
  onSent?.()
  if (success) toast(success)
  if (jid !== undefined) strongIntention.send({ intention_type: 'send_resume', jid })
  return true
}
