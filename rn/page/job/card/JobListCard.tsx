import { observer } from 'mobx-react-lite'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { JobCardBody } from '@/page/job/card/JobCardBody'
import { jobCardPing, logoErrorOf, useJobCardMounted } from '@/page/job/card/jobCardPing'
import { type JobOpening, type JobSlides, openJob } from '@/page/job/card/openJob'
import { fixedReasons } from '@/page/job/feedback/feedbackReasons'
import { JobFeedbackEntrance } from '@/page/job/feedback/JobFeedbackEntrance'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'
import { getJobStatus, JobStatusOptions } from '@/page/job/jobStatus'

export interface JobListCardProps {
  value: JobCardRecord
  cardIndex?: number
  /** The list's own way to record. */
  ping?: JobPing
  /** Somebody looks around without a login. */
  isVisitorPattern?: boolean
  sid?: string
  dataType?: string
  /** The source code of the card, where its list has another, and what the list adds to it. */
  from?: string
  fromSuffix?: string
  /** Names of the records of a tap and of the first sight, where the list has others. */
  clickEvents?: readonly string[]
  mountedEvent?: string
  /** Stands in the place of all that a tap does. */
  jobClickCallback?: () => void
  /** Of the job's page, where the list names it in another way. */
  query?: JobOpening['query']
  updateIsNewJob?: JobOpening['updateIsNewJob']
  showFeedbackEntrance?: boolean
  /** The list around the job, as it is at the tap. */
  getSlides?: () => JobSlides
  style?: StyleProp<ViewStyle>
}

const { Delivered } = makeParts(tokens => ({
  Delivered: text({ fontSize: 13, lineHeight: 18, color: tokens['common-tertiary'] }),
}))

/** A job in a list. */
export const JobListCard = observer(function JobListCard(props: JobListCardProps) {
  const { sid = '', isVisitorPattern, showFeedbackEntrance, jobClickCallback, getSlides } = props
  const page = usePageContext()
  const job = watchRecord(props.value)
  const ping = jobCardPing(job, props)
  useJobCardMounted(job, ping, props.mountedEvent ?? 'job_card_mounted', props)
  if (job.hidden) return null

  const open = () => openJob(job, { ...props, page, ping, sid, slides: getSlides?.() })
  return (
    <JobCardBody
      job={job}
      corner={
        showFeedbackEntrance && !isVisitorPattern ? (
          <JobFeedbackEntrance job={job} ping={ping} items={fixedReasons} />
        ) : null
      }
      button={getJobStatus(job) === 'delivered' ? <Delivered>{JobStatusOptions.delivered}</Delivered> : null}
      onLogoError={() => ping('job_card_clogo_error', logoErrorOf(job, { sid }))}
      onPress={jobClickCallback ?? open}
      style={props.style}
    />
  )
})
