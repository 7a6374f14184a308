/*
 * Shows the internship passed in the route and lets the student apply for it or copy its link. The
 * route value is turned into a job record on each render; nothing is fetched to fill gaps.
 * Applying either opens the employer's site or sends the resume, and only the latter can mark the
 * job as applied for.
 */
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { useSending } from '@/core/form/useSending'
import { readJson } from '@/core/host/Json'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { goBack } from '@/core/navigation/goBack'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { asItCame, number } from '@/core/record/values'
import { applyUrlStatus, openOfficialSite } from '@/page/job/campus/officialSite'
import { JobExpiredView } from '@/page/job/detail/piece/JobExpiredView'
import { adaptInternJobToJobCard } from '@/page/job/intern/internRecords'
import { JobLandingView } from '@/page/job/intern/JobLandingView'
import { sendResume } from '@/page/job/sendResume'
import { jobShareText } from '@/page/job/share/jobShareText'

/**
 * The job is let through unchecked, because it may be JSON text or a ready object; the type is
 * sorted out below.
 */
const route = record({ job: asItCame<unknown>() })

/** An internship, as the list that opens this page knows it. */
export default function StudentInternshipJobDetail() {
  const { react_id } = usePageContext()
  const { job: given } = useRoute(route)
  // Text that cannot be parsed becomes undefined, and the record made from it has no ejid or
  // source_url, which leads to the expired view.
  const job = adaptInternJobToJobCard(typeof given === 'string' ? readJson(given, undefined) : given)
  const { jid, ejid, traceid, source_url = '', title } = job

  const [isSent, setSent] = useState(false)
  // Opening the site leaves isSent false, so the button can be used again. Otherwise the answer of
  // sendResume decides whether the job counts as applied for.
  const { isSending, send: apply } = useSending(async () => {
    if (applyUrlStatus(source_url) === 'normal') await openOfficialSite(source_url, title)
    else setSent(await sendResume({ job: { id: number(jid), ejid, traceid }, fr: 'student_internship' }))
  })
  const copyLink = () => {
    KeltoNative.copy_text?.(jobShareText({ ejid }).url)
    toast('复制成功')
  }
  // One of the two is enough: source_url for the employer's site, ejid for sending a resume. This
  // return has to stay below the hooks, which React needs in the same order on each render.
  if (!ejid && !source_url) {
    return (
      <Page pageTitle="职位详情">
        <JobExpiredView />
      </Page>
    )
  }
  return (
    <JobLandingView
      job={job}
      isApplying={isSending}
      hasApplied={isSent}
      onBack={() => goBack(react_id)}
      onApply={apply}
      onCopyLink={copyLink}
    />
  )
}
