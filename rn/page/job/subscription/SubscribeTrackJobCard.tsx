/*
 * Draws one pushed job as a card that opens the job when tapped and can send a resume from its
 * button. The record is watched as a shared one, so a change made to it elsewhere redraws the card
 * or hides it. After a successful send, the card that used up the list's first-send flag shows a
 * hint on where to follow the progress. The flag belongs to the parent, the hint to the card.
 */
import { uniq } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { vw393 } from '@/components/scale/design750'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping as track } from '@/core/tracking/ping'
import { useTapOnce } from '@/core/util/useTapOnce'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import { useFollowedJob } from '@/page/job/card/followJobs'
import { jobCardPing } from '@/page/job/card/jobCardPing'
import { openJob } from '@/page/job/card/openJob'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { getJobStatus } from '@/page/job/jobStatus'
import { getJobSalaryText } from '@/page/job/salaryTexts'
import { sendResume } from '@/page/job/sendResume'

/**
 * The flag and its setter go together: the card reads the one and turns it off with the other, so
 * the parent must share them among its cards.
 */
export interface SubscribeTrackJobCardProps {
  data: JobCardRecord
  /** The number of its list. */
  type: number
  /** The first resume that is sent from a list says where its progress stands. */
  showFirstSendResume: boolean
  setShowFirstSendResume: (shows: boolean) => void
  isNew: boolean
}

/**
 * The automatic left margin pushes the salary to the right edge, while the title shrinks and is
 * cut if both do not fit.
 */
const { Card, Line, Title, New, Salary, Small, Chips, Chip, Company, Hint } = makeParts((tokens, isDark) => ({
  Card: touchable({ padding: 14, borderRadius: 8, backgroundColor: tokens['bg-card'] }),
  Line: view({ flexDirection: 'row', alignItems: 'center', gap: 8 }),
  Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  New: text({
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 16,
    color: tokens['common-green'],
    backgroundColor: 'rgba(22, 169, 105, 0.1)',
  }),
  Salary: text({ marginLeft: 'auto', fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
  Small: text({ fontSize: 12 }),
  Chips: view({ flexDirection: 'row', flexWrap: 'wrap', marginTop: 8 }),
  Chip: text({
    marginRight: vw393(8),
    marginBottom: vw393(8),
    paddingHorizontal: vw393(6),
    paddingVertical: vw393(4),
    borderRadius: vw393(4),
    overflow: 'hidden',
    fontSize: vw393(12),
    color: isDark ? tokens['common-secondary'] : 'rgba(110, 114, 122, 1)',
    backgroundColor: isDark ? tokens['tag-gray-bg'] : '#F4F5FA',
  }),
  Company: text({ flex: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
  Hint: text({ marginTop: 8, fontSize: 12, lineHeight: 17, color: tokens['common-tertiary'] }),
}))

/**
 * Names this list as the source in three places: opening a job, sending a resume and the tracking
 * of a sent one.
 */
const fr = 'subscribeTrack'

/** A job that was pushed to a subscriber. */
export const SubscribeTrackJobCard = observer(function SubscribeTrackJobCard(props: SubscribeTrackJobCardProps) {
  const { type, showFirstSendResume, setShowFirstSendResume, isNew } = props
  const page = usePageContext()
  const job = watchRecord(props.data)
  useFollowedJob(props.data)
  // Kept in the card, since the shared flag is turned off at once and the hint has to outlast it.
  const [isFirst, setFirst] = useState(false)
  const open = useTapOnce(() => openJob(job, { page, ping: jobCardPing(job, {}, { list_type: type }), from: fr }))
  // Has to stay below the hooks: a job may become hidden between two renders, and React needs the
  // same hooks in both.
  if (job.hidden) return null

  // Runs through sendResume, which is given the tracking as onSent. A result that is not truthy
  // ends here and leaves the flag for a later send.
  const send = async () => {
    const onSent = () => track('jobs_candidate_send_resume', { fr })
    const { id, ejid, company, cid } = job
    if (!(await sendResume({ job: { id, ejid, company, cid }, fr, success: '投递简历成功', onSent }))) return
    // Takes the flag as it was in the render that made this function. If it was true, this card
    // shows the hint, and the next line keeps later cards from doing so.
    setFirst(showFirstSendResume)
    setShowFirstSendResume(false)
  }
  // Splits before a 薪 at the very end, without losing it: "20K·15薪" gives "20K·15" and "薪", which
  // is drawn smaller. A text without that ending stays whole and share is undefined.
  const [salary = '', share] = getJobSalaryText(job).split(/(?=薪$)/)
  // Missing parts drop out before joining, so no separator is left over: a company without a stage
  // gives "name·scale".
  const company = [job.company, job.company_stage, job.company_scale].filter(Boolean).join('·')
  // The chips are keyed by their text, so equal facts are merged first, and empty ones are
  // dropped.
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={open}>
      <Line>
        <Title numberOfLines={1}>{job.position}</Title>
        {isNew ? <New>新</New> : null}
        <Salary>
          {salary}
          {share ? <Small>{share}</Small> : null}
        </Salary>
      </Line>
      <Chips>
        {uniq([job.city, job.worktime, job.degree])
          .filter(Boolean)
          .map(fact => (
            <Chip key={fact}>{fact}</Chip>
          ))}
      </Chips>
      <Line>
        <Company numberOfLines={1}>{company}</Company>
        <ExpressInterestButton hasExpressed={getJobStatus(job) === 'delivered'} handleSendResume={send} />
      </Line>
      {isFirst ? <Hint>可在「求职动态」查看投递进度</Hint> : null}
    </Card>
  )
})
