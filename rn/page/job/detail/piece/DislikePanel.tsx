import { useRef } from 'react'
import { setJobFeedback } from '@/page/job/detail/jobDetailRequests'
import { JobFeedbackPanel } from '@/page/job/feedback/JobFeedbackPanel'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { jobsRefused } from '@/page/job/jobBroadcasts'

interface Props {
  job: JobCardRecord
  fr?: string
  onClose: () => void
}

/** Asks why the member does not want the job. */
export function DislikePanel({ job, fr, onClose }: Props) {
  const { ejid } = job
  const isTaken = useRef<Promise<boolean>>(undefined)
  // The job leaves its list with the panel in it: first that has to go.
  const close = async () => {
    onClose()
    if ((await isTaken.current) && ejid) jobsRefused.send([ejid])
  }
  return (
    <JobFeedbackPanel
      cardValue={job}
      onClickItem={mismatch_reason => {
        isTaken.current = setJobFeedback({ ejid, fr, mismatch_reason })
      }}
      onClose={close}
    />
  )
}
