/*
 * Chooses between one job and the list around it, from the route and the data handed to the page.
 * A single job reports its bar upwards through updateBar, and the title bar above it is drawn from
 * that state.
 */
import { useState } from 'react'
import { Page } from '@/components/page/Page'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { flag, text } from '@/core/record/values'
import { JobDetailBody } from '@/page/job/detail/JobDetailBody'
import { type JobBar, JobTitleBar } from '@/page/job/detail/JobTitleBar'
import { useLeaveJob } from '@/page/job/detail/useLeaveJob'
import { JobDetailSlidePage } from '@/page/job/slide/JobDetailSlidePage'
import { readSlides } from '@/page/job/slide/jobPaging'

const route = record({ ejid: text, slideListPlus: flag })

/** A job, or the list from which it was opened. Older hosts do not hand that over. */
export default function JobDetailMain() {
  const { req } = usePageContext()
  const { ejid = '', slideListPlus } = useRoute(route)
  // Read once on mounting, so a later render keeps the same list.
  const [slides] = useState(() => readSlides(req.data))
  // Both are needed: the route's flag and a list. An empty list still counts, and openPaging then
  // starts with the opened job alone.
  const isAmongOthers = slideListPlus && slides.ejids
  return isAmongOthers ? <JobDetailSlidePage ejid={ejid} slides={slides} /> : <SingleJob ejid={ejid} />
}

function SingleJob({ ejid }: { ejid: string }) {
  const { leave, popup } = useLeaveJob()
  const [bar, setBar] = useState<JobBar>()
  return (
    <Page CustomTitleBar={<JobTitleBar bar={bar} leave={leave} />}>
      <JobDetailBody ejid={ejid} updateBar={setBar} />
      {popup}
    </Page>
  )
}
