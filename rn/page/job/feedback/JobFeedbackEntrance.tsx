import { useEffect, useRef, useState } from 'react'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { FixedReason } from '@/page/job/feedback/feedbackReasons'
import { JobFeedbackPanel } from '@/page/job/feedback/JobFeedbackPanel'
import { postJobFeedback } from '@/page/job/feedback/sendJobFeedback'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { jobsRefused } from '@/page/job/jobBroadcasts'
import type { JobPing } from '@/page/job/jobPing'

interface Props {
  job: JobCardRecord
  /** The card's own. */
  ping: JobPing
  items?: readonly FixedReason[]
  /** What the member is told. */
  success?: string
  /** The server has taken it. */
  onTaken?: () => void
}

const { Entrance } = makeParts(() => ({ Entrance: touchable({}) }))

const touchArea = { left: 10, right: 20, top: 10, bottom: 10 }

/** Lets the member say why a job in a list does not suit. Then every list hides it. */
export function JobFeedbackEntrance({ job, ping, items, success, onTaken }: Props) {
  const { tokens } = useTheme()
  const [isOpen, setOpen] = useState(false)
  const isTaken = useRef<Promise<boolean>>(undefined)

  const setJobFeedback = (mismatch_reason: string, mismatch_parent_reason?: string) => {
    const reason = { mismatch_reason, mismatch_parent_reason }
    ping('jobs_job_feedback_dialog_save', { ...reason, scene: 'JobList' })
    isTaken.current = postJobFeedback({ ejid: job.ejid, mismatch_reason, success }).then(done => {
      if (done) ping('jobs_job_feedback_dialog_save_success', reason)
      return done
    })
  }
  // The job takes the panel along when it leaves the list, so it stays until that has gone.
  const hide = useEffectEvent(async () => {
    const answer = isTaken.current
    isTaken.current = undefined
    if (!(await answer)) return
    if (job.ejid) jobsRefused.send([job.ejid])
    onTaken?.()
  })
  useEffect(() => () => void hide(), [])

  const close = () => {
    setOpen(false)
    ping('jobs_job_feedback_dialog_close')
    hide()
  }
  return (
    <>
      <Entrance accessibilityLabel="不感兴趣" hitSlop={touchArea} onPress={() => setOpen(true)}>
        <IconPicture kind="close" size={10} color={tokens['common-tertiary']} />
      </Entrance>
      {isOpen ? <JobFeedbackPanel cardValue={job} items={items} onClickItem={setJobFeedback} onClose={close} /> : null}
    </>
  )
}
