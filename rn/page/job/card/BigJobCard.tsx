import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { useSending } from '@/core/form/useSending'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import { useFollowedJob } from '@/page/job/card/followJobs'
import { JobCardBody } from '@/page/job/card/JobCardBody'
import { jobCardPing, logoErrorOf, useJobCardMounted } from '@/page/job/card/jobCardPing'
import { type JobSlides, openJob } from '@/page/job/card/openJob'
import { JobFeedbackEntrance } from '@/page/job/feedback/JobFeedbackEntrance'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'
import { getJobStatus } from '@/page/job/jobStatus'
import { sendResume } from '@/page/job/sendResume'

interface BigJobCardProps {
  value: JobCardRecord
  cardIndex?: number
  /** The list's own way to record. */
  ping?: JobPing
  /** Somebody looks around without a login. */
  isVisitorPattern?: boolean
  sid?: string
  /** Of the list's request, where the record has none. */
  traceid?: string
  pingCallBack?: () => void
  /** What follows a resume: "1" a sheet of the list, "2" other words. */
  sendResumeProcessExp?: string
  showSuccessResumeRef?: { current?: { show: () => void } | null }
  /** Who recommended the job to the member. */
  spreadUid?: number | string
  showFeedbackEntrance?: boolean
  /** 2 never shows the company's logo, 3 begins with the company. */
  bigJobCardAb?: number
  /** The source code of the card, where its list has another. */
  from?: string
  fromSuffix?: string
  dataType?: string
  /** Stands in the place of all that a tap does, on the button too. */
  jobClickCallback?: () => void
  /** The list around the job, as it is at the tap. */
  getSlides?: () => JobSlides
  style?: StyleProp<ViewStyle>
}

/** A job in a list, with a way to say that one is interested. */
export const BigJobCard = observer(function BigJobCard(props: BigJobCardProps) {
  const { sid = '', spreadUid: spread_uid, showFeedbackEntrance, isVisitorPattern, jobClickCallback } = props
  const page = usePageContext()
  const job = watchRecord(props.value)
  useFollowedJob(props.value)
  const ping = jobCardPing(job, props, { stags_list_cnt: job.stags_list?.length ?? 0 })

  useJobCardMounted(job, ping, 'job_card_mounted', props)
  const { send: express } = useSending(async () => {
    const { from: fr = 'new_tab_job_card', sendResumeProcessExp: process, showSuccessResumeRef: sheet } = props
    const success = process === '1' && sheet?.current ? '' : process === '2' ? '投递简历成功' : undefined
    const promoted = { spread_uid }
    const onSent = () => {
      ping('jobs_candidate_send_resume', { fr, jid: job.id })
      if (success === '') sheet?.current?.show()
    }
    await sendResume({ job, fr, query: promoted, report: promoted, success, track: ping, onSent })
  })
  if (job.hidden) return null

  const open = () => openJob(job, { ...props, page, ping, sid, slides: props.getSlides?.() })
  return (
    <JobCardBody
      job={job}
      layout={props.bigJobCardAb}
      isBig
      corner={showFeedbackEntrance && !isVisitorPattern ? <JobFeedbackEntrance job={job} ping={ping} /> : null}
      button={
        <ExpressInterestButton
          hasExpressed={getJobStatus(job) === 'delivered'}
          handleSendResume={jobClickCallback ?? express}
        />
      }
      onLogoError={() => ping('job_card_clogo_error', logoErrorOf(job, props))}
      onPress={jobClickCallback ?? open}
      style={props.style}
    />
  )
})
