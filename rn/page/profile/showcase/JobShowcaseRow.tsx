/*
 * Draws one position as a row whose foot depends on who looks. Owners see the state of the job and
 * a button to delete it; visitors see the company and, if onInterest is given, a button that
 * carries the state as its label. The row keeps no state of the job: once a resume is sent, the
 * caller has to pass in a changed record.
 */
import { Button } from '@/components/button/Button'
import { useSending } from '@/core/form/useSending'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobStatus, JobStatusOptions } from '@/page/job/jobStatus'
import { getJobSalaryText } from '@/page/job/salaryTexts'
import { ListRowParts } from '@/page/profile/showcase/listRowParts'

interface Props {
  job: JobCardRecord
  isMe: boolean
  onPress: (job: JobCardRecord) => void
  onDelete: (job: JobCardRecord) => void
  /** The visitor would like the job. Without it there is no button. */
  onInterest?: (job: JobCardRecord) => Promise<unknown>
}

const { Row, Head, Title, Salary, Note, Foot, State } = ListRowParts

/** A position of a member, for the owner or for a visitor. */
export function JobShowcaseRow({ job, isMe, onPress, onDelete, onInterest }: Props) {
  const { position, company, company_scale, city, degree, worktime } = job
  // Without onInterest this would do nothing, but then no button is drawn that could call it.
  // isSending shows the progress on the button.
  const { isSending, send } = useSending(async () => onInterest?.(job))
  const status = getJobStatus(job, isMe)
  // For a visitor this turns the button gray and its tap into nothing, so the row sends no second
  // resume.
  const isDelivered = status === 'delivered'
  const state = status === 'closed' ? '已关闭' : JobStatusOptions[status]
  return (
    <Row activeOpacity={0.8} accessibilityRole="none" onPress={() => onPress(job)}>
      <Head>
        <Title numberOfLines={1}>{position}</Title>
        <Salary>{getJobSalaryText(job)}</Salary>
      </Head>
      <Note numberOfLines={1}>{[city, degree, worktime].filter(Boolean).join(' · ')}</Note>
      <Foot>
        <State numberOfLines={1}>{isMe ? state : [company, company_scale].filter(Boolean).join(' · ')}</State>
        {isMe ? (
          <Button type="button_s_fixed_gray_round" onClick={() => onDelete(job)}>
            删除
          </Button>
        ) : onInterest ? (
          <Button
            type={isDelivered ? 'button_s_fixed_gray_round' : 'button_s_fixed_blue_round'}
            sending={isSending}
            // It keeps its taps: else the next one would open the job.
            onClick={isDelivered ? () => {} : send}
          >
            {state}
          </Button>
        ) : null}
      </Foot>
    </Row>
  )
}
