/*
 * Fills the bar below a job, in one way for its owner and in another for everybody else. The owner
 * gets a single button that closes or reopens the job and then waits for the parent to load it
 * again. Others get a chat button beside a main button, which depends on whether a resume was sent
 * and whether the job is closed. Sending the resume itself is left to the parent, while chat and
 * switching keep their own sending state.
 */
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { useTheme } from '@/components/theme/useTheme'
import { useSending } from '@/core/form/useSending'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { openJobChat } from '@/page/job/contact/openJobChat'
import { postSwitchMyJobStatus } from '@/page/job/detail/jobDetailRequests'
import { ButtonWithIcon } from '@/page/job/detail/piece/ButtonWithIcon'
import { JobDetailBottomButton } from '@/page/job/detail/piece/JobDetailBottomButton'
import type { JobCardRecord } from '@/page/job/JobCardRecord'

const route = record({ fr: text })

interface OwnProps {
  job: JobCardRecord
  /** It was closed, or is open again. */
  onSwitched: () => unknown
}

interface OthersProps {
  job: JobCardRecord
  isSent: boolean
  isSending: boolean
  onSend: () => void
}

/**
 * The `status` of a closed job. It is compared after `Number`, so '2' and 2 both match, and a
 * missing status gives NaN and counts as open.
 */
const closed = 2
/**
 * Lets a main button take the width that is left in the bar.
 */
const wide = { flex: 1 }
const chats = getResourceUri({ url: DefaultIcons.chats })

/**
 * The grey look for a button that is not the main call to action. It is a hook because the colours
 * follow the theme, so it has to be called on every render, even where its result is not used.
 */
function useQuietButton() {
  const { tokens } = useTheme()
  return { backgroundColor: tokens['tag-gray-bg'], textColor: tokens['common-primary'], buttonStyle: wide }
}

/** Closes a job of the member's own, and opens it again. */
export function OwnJobButton({ job, onSwitched }: OwnProps) {
  const quiet = useQuietButton()
  // Tells how the job is now, not what the tap will do: true sends the request to reopen, false
  // the one to close.
  const isClose = Number(job.status) === closed
  // The steps run in order: the toast waits for the request, and sending ends only after the
  // reload. If the request throws, neither toast nor reload follows.
  const { isSending, send } = useSending(async () => {
    await postSwitchMyJobStatus({ ejid: job.ejid, isClose })
    toast(isClose ? '职位已重新开放' : '职位已关闭')
    // Until the job has come anew, a tap would do the same again.
    await onSwitched()
  })
  const tap = useDeliberateTap(isClose, send)
  return (
    <JobDetailBottomButton
      {...(isClose ? { buttonStyle: wide } : quiet)}
      buttonText={isClose ? '重新开放职位' : '关闭职位'}
      disabled={isSending}
      onPress={tap}
    />
  )
}

/** A talk about the job, and the member's interest in it. */
export function JobButtons({ job, isSent, isSending, onSend }: OthersProps) {
  const { react_id } = usePageContext()
  const { fr } = useRoute(route)
  const quiet = useQuietButton()
  // Has its own sending state, so opening a chat does not disable the button that sends the
  // resume.
  const chat = useSending(() => openJobChat({ ejid: job.ejid, fr, uid2: job.uid, job }))
  const talk = useTapOnce(chat.send)
  const showProgress = () => openSchemaThrottle(react_id, screenRoute('ApplyJobManagement', { tab: 0 }))
  // Looked at only when no resume was sent: someone who has sent one can still follow its progress
  // after the job has closed.
  const isClosed = Number(job.status) === closed
  return (
    <>
      <ButtonWithIcon text="沟通" icon={chats} onPress={talk} />
      {isSent ? (
        <JobDetailBottomButton {...quiet} buttonText="查看进度" onPress={showProgress} />
      ) : isClosed ? (
        <JobDetailBottomButton {...quiet} textColor={undefined} buttonText="职位已关闭" disabled />
      ) : (
        <JobDetailBottomButton buttonText="感兴趣" buttonStyle={wide} disabled={isSending} onPress={onSend} />
      )}
    </>
  )
}
