/*
 * Draws a job as a card that opens its page and can send a resume at once. `scene` splits its
 * behaviour: with one, the numeric `status` of the invitation counts and the recruiter stays
 * unnamed; without one, `getJobStatus` decides and the recruiter's name and position are shown.
 * The card watches the shared record of its job, so it shows what other pages change. It keeps no
 * state of its own about a sent resume, but passes the new status to the list.
 */
import { observer } from 'mobx-react-lite'
import { JobColorButton } from '@/components/button/JobColorButton'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { kel_get } from '@/core/request/kel_get'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping as track } from '@/core/tracking/ping'
import { isSameId } from '@/core/util/isSameId'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import { useFollowedJob } from '@/page/job/card/followJobs'
import { JobLines } from '@/page/job/card/JobLines'
import { CARD_STATUS_REJECTED, CARD_STATUS_SENT } from '@/page/job/invite/invitations'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'
import { getJobStatus } from '@/page/job/jobStatus'
import { open_job_detail } from '@/page/job/open_job_detail'
import { sendResume } from '@/page/job/sendResume'

interface Props {
  data: JobCardRecord
  /** The source code. Only lists of invitations have one. */
  scene?: string
  /** The list's own way to record. */
  ping?: JobPing
  /**
   * Gets only the `ejid` and the new status, so whoever handles it must find the rows by `ejid`.
   */
  updateListDataByOperated?: (patch: JobCardRecord) => void
}

const { Card, Words, Bottom, Person } = makeParts(tokens => ({
  Card: touchable({ marginTop: 8, padding: 14, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Words: text({ marginTop: 8, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
  Bottom: view({ flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 }),
  Person: text({ flex: 1, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/** A job that somebody has brought to the member's eyes, with the way to send a resume at once. */
export const ReachInviteJobCard = observer(function ReachInviteJobCard({ data, scene, ...list }: Props) {
  // Two ways to record meet here: `ping` is the list's or the one of the job pages, `track` below
  // is the general one.
  const { ping = sharedPing, updateListDataByOperated } = list
  const { react_id, auth_info } = usePageContext()
  const { tokens } = useTheme()
  const record = watchRecord(data)
  useFollowedJob(data)
  // An invitation has a number and a state of its own.
  const job = { ...record, id: record.jid ?? record.id }
  const open = useTapOnce(() => {
    ping('big_card_delivery_list.card_operation.click', { action: 'job_detail' })
    // Neither awaited nor allowed to fail aloud, so the page of the job opens whatever becomes of
    // this request.
    if (job.is_super_exposure && job.click_ping) kel_get(job.click_ping).catch(() => {})
    const extraQuery = { type: scene, from: scene, fr: scene, sendResumeProcessExp: '2' }
    open_job_detail({ react_id, value: job, extraQuery })
  })
  // Must stay below the hooks, which have to run at each render even if the job is hidden.
  if (job.hidden) return null

  // A status of '2' counts like 2. A missing one becomes NaN, which equals no code, so the card is
  // neither declined nor sent.
  const status = Number(job.status)
  // A declined invitation shows its label before anything else is asked, even whether the job is
  // the member's own.
  const isRejected = scene !== undefined && status === CARD_STATUS_REJECTED
  // The code 1 means sent only in lists of invitations, hence the test for a scene.
  const isSent = scene === undefined ? getJobStatus(job) === 'delivered' : status === CARD_STATUS_SENT
  const send = async () => {
    // Goes in as a callback, because `sendResume` must fit it into its own order: the tests expect
    // this record after `delivered_resume` and before the toast.
    const onSent = () => track('jobs_candidate_send_resume', { from: scene })
    // Without success the rows stay as they are, and the button still offers to send.
    if (!(await sendResume({ job, fr: scene, success: '投递简历成功', onSent }))) return
    updateListDataByOperated?.({ ejid: job.ejid, status: CARD_STATUS_SENT })
  }
  // A job may come without a user; then both are undefined and the line is empty. A name without a
  // position stands without the dot.
  const { name, position } = job.user ?? {}
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={open}>
      <JobLines job={job} />
      {job.description ? <Words numberOfLines={2}>{job.description}</Words> : null}
      <Bottom>
        <Person numberOfLines={1}>{scene ? '匿名招聘方' : [name, position].filter(Boolean).join('·')}</Person>
        {isRejected ? (
          <JobColorButton
            buttonText="已谢绝"
            backgroundColor={tokens['tag-gray-bg']}
            textColor={tokens['common-tertiary']}
          />
        ) : isSameId(job.uid, auth_info.u) ? null : (
          <ExpressInterestButton hasExpressed={isSent} handleSendResume={send} />
        )}
      </Bottom>
    </Card>
  )
})
