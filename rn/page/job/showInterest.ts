import type { PageContextValue } from '@/core/page/PageContext'
import { getCombinedGuideInfoV2, isResumeComplete } from '@/page/job/getCombinedGuideInfoV2'
import { goToCanTalkCollectionV1 } from '@/page/job/goToCanTalkCollectionV1'
import { sendResume } from '@/page/job/sendResume'

type Sending = Parameters<typeof sendResume>[0]

interface Interest {
  context: PageContextValue
  job: Sending['job']
  fr?: string
  track?: Sending['track']
}

/**
 * Sends the member's resume for a job that stands outside of the job lists, or leads to what it lacks. Where the
 * server does not say what that is, nothing happens.
 */
export async function showInterest({ context, job, fr, track }: Interest) {
  const { ejid = '' } = job
  const guide = await getCombinedGuideInfoV2({ abTag: 1, ejid })
  if (!guide) return
  if (isResumeComplete(guide)) return sendResume({ job, fr, resume_check: 0, track })

  const { work, education, base_info, is_student } = guide
  const missing = { work, education, base_info, is_student }
  const route = { hasSend: 0, from: 'job_detail', fr, scene: 'job_detail', req_ejid: ejid }
  goToCanTalkCollectionV1({ context, ...missing, ...route })
}
