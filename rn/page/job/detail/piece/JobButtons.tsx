import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { postSwitchMyJobStatus } from '@/page/job/detail/jobDetailRequests'
import { JobDetailBottomButton } from '@/page/job/detail/piece/JobDetailBottomButton'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

interface Props {
  job: JobCardRecord
  isMyJob: boolean
  isSent: boolean
  isSending: boolean
  onSend: () => void
  /** The member's own job was closed, or is open again. */
  onSwitched: () => void
}

const closed = 2
const wide = { flex: 1 }

/** What the member can do about a job: say that one is interested, or close it where it is one's own. */
export function JobButtons({ job, isMyJob, isSent, isSending, onSend, onSwitched }: Props) {
  const { tokens } = useTheme()
  const { react_id } = usePageContext()
  const isClose = Number(job.status) === closed
  const own = useSending(async () => {
    await postSwitchMyJobStatus({ ejid: job.ejid, isClose })
    toast(isClose ? '职位已重新开放' : '职位已关闭')
    onSwitched()
  })
  const quiet = { backgroundColor: tokens['tag-gray-bg'], textColor: tokens['common-primary'], buttonStyle: wide }

  if (isMyJob) {
    return (
      <JobDetailBottomButton
        {...(isClose ? { buttonStyle: wide } : quiet)}
        buttonText={isClose ? '重新开放职位' : '关闭职位'}
        disabled={own.isSending}
        onPress={own.send}
      />
    )
  }
  if (isSent) {
    const open = () => openSchemaThrottle(react_id, screenRoute('ApplyJobManagement', { tab: 0 }))
    return <JobDetailBottomButton {...quiet} buttonText="查看进度" onPress={open} />
  }
  return isClose ? (
    <JobDetailBottomButton {...quiet} textColor={undefined} buttonText="职位已关闭" disabled />
  ) : (
    <JobDetailBottomButton buttonText="感兴趣" buttonStyle={wide} disabled={isSending} onPress={onSend} />
  )
}
