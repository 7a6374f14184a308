import { getReqFieldCompatibility } from '@/core/config/routeFields'
import type { PageContextValue } from '@/core/page/PageContext'
import { getCombinedGuideInfoV2, isResumeComplete } from '@/page/job/getCombinedGuideInfoV2'
import { goToCanTalkCollectionV1 } from '@/page/job/goToCanTalkCollectionV1'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { sendResume } from '@/page/job/sendResume'
import { contact_detail_new_ping } from '@/page/profile/contact_detail_new_ping'

/** Sends the visitor's resume for a position, or leads to what it lacks. */
export async function showInterest(context: PageContextValue, job: JobCardRecord) {
  const { req } = context
  contact_detail_new_ping({ event_name: 'job_showcase_list.show_interest.click', req })
  const { ejid = '' } = job
  const guide = await getCombinedGuideInfoV2({ abTag: 1, ejid })
  if (!guide) return

  const fr = getReqFieldCompatibility(req, 'fr')
  if (isResumeComplete(guide)) return sendResume({ job, fr, resume_check: 0 })
  const { work, education, base_info, is_student } = guide
  const missing = { work, education, base_info, is_student }
  goToCanTalkCollectionV1({
    context,
    ...missing,
    hasSend: 0,
    from: 'job_detail',
    fr,
    scene: 'job_detail',
    req_ejid: ejid,
  })
}
