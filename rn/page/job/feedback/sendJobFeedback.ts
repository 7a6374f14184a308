import { AppConfig } from '@/core/config/AppConfig'
import { toast } from '@/core/message/toast'
import { kel_get } from '@/core/request/kel_get'
import { refusalText } from '@/core/request/RequestError'
import { jobsRefused } from '@/page/job/jobBroadcasts'

interface Feedback {
  ejid?: string
  fr?: string
  mismatch_reason: string
  /** What the member is told. */
  success?: string
}

/** Tells the server why a job does not suit the member. Answers whether it was taken; the member is told either way. */
export async function postJobFeedback({ success = '将减少此类职位推荐', ...feedback }: Feedback) {
  const { ejid, fr = 'position_square', mismatch_reason } = feedback
  try {
    const query = { ejid, fr, mismatch_reason }
    await kel_get('sdk/jobs/set_jobs_negative_feedback', query, AppConfig.node, { outlivesPage: true })
  } catch (error) {
    toast(refusalText(error, '网络错误，请重试'))
    return false
  }
  toast(success)
  return true
}

/** The same, and every list hides the job. */
export async function sendJobFeedback(feedback: Feedback) {
  const isTaken = await postJobFeedback(feedback)
  if (isTaken && feedback.ejid) jobsRefused.send([feedback.ejid])
  return isTaken
}
