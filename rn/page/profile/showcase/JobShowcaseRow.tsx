import { useState } from 'react'
import { Button } from '@/components/button/Button'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useSending } from '@/core/form/useSending'
import { isSameId } from '@/core/util/isSameId'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobSalaryText } from '@/page/job/jobSalary'
import { getJobStatus, JobStatusOptions } from '@/page/job/jobStatus'
import { resumeSent } from '@/page/job/sendResume'
import { ListRowParts } from '@/page/profile/showcase/listRowParts'

interface Props {
  job: JobCardRecord
  isMe: boolean
  onPress: (job: JobCardRecord) => void
  onDelete: (job: JobCardRecord) => void
  /** The visitor would like the job. */
  onInterest: (job: JobCardRecord) => Promise<unknown>
}

const { Row, Head, Title, Salary, Note, Foot, State } = ListRowParts

/** A position of a member, for the owner or for a visitor. */
export function JobShowcaseRow({ job, isMe, onPress, onDelete, onInterest }: Props) {
  const { id, position, company, company_scale, city, degree, worktime } = job
  const [isSent, setSent] = useState(false)
  useBroadcast(resumeSent, ({ jid }) => isSameId(jid, id) && setSent(true))
  const { isSending, send } = useSending(() => onInterest(job))

  const status = isSent && !isMe ? 'delivered' : getJobStatus(job, isMe)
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
        ) : (
          <Button
            type={status === 'delivered' ? 'button_s_fixed_gray_round' : 'button_s_fixed_blue_round'}
            disabled={status === 'delivered'}
            sending={isSending}
            onClick={send}
          >
            {state}
          </Button>
        )}
      </Foot>
    </Row>
  )
}
