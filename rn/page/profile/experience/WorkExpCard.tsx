/*
 * Turns a job into what ExpCard draws, and adds what only its owner may see: marks for review and
 * visibility, the edit entry, the guide and the way to fill in a missing end. Taps on the card,
 * the edit entry and the guide all run through one edit handler, which reports the tap and then
 * opens the editor. Visitors get the same card without a press handler.
 */
import { getWorkExpBadTipItem } from '@/core/member/experiences'
import type { WorkExp } from '@/core/member/WorkExp'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useContactDetailPing } from '@/page/person/contact_detail_new_ping'
import { openEditWorkExp } from '@/page/person/editExperience'
import { EditEntry } from '@/page/profile/experience/EditEntry'
import { ExpCard } from '@/page/profile/experience/ExpCard'
import { ExpMark } from '@/page/profile/experience/ExpMark'
import { guideWords } from '@/page/profile/experience/guideWords'
import { Name, Names, TitleLine } from '@/page/profile/experience/titleParts'
import { joined, useOpener } from '@/page/profile/experience/useOpener'
import { ExpResumeGuide } from '@/page/profile/guide/ExpResumeGuide'
import { fillWorkEndDate } from '@/page/profile/guide/fillEndDate'
import { useWorkExpGuide } from '@/page/profile/guide/useWorkExpGuide'
import work from '@/resource/profile/experience/work.png'

interface Props {
  job: WorkExp
  isMe: boolean
  /** A guide that is about no job of those shown stands over the first. */
  isFirst: boolean
}

/**
 * Undefined means that there is no verdict, which is not a rejection. Any other falsy value is
 * one, such as 0, false or null.
 */
const isRejected = (result: unknown) => result !== undefined && !result
const hidden = 2

/**
 * Turns the first dash of each month into a dot and drops one zero after it: '2015-07' and
 * '2016-03' become '2015.7 - 2016.3', while '2015-10' keeps its zero as '2015.10'. A missing or
 * empty month is dropped together with the separator, so a job without an end shows its start
 * alone.
 */
const datesOf = ({ start_date = '', end_date }: WorkExp) =>
  [start_date, end_date].flatMap(month => month?.replace(/-0?/, '.') || []).join(' - ')

export function WorkExpCard({ job, isMe, isFirst }: Props) {
  const page = usePageContext()
  const { component, from, trackParams } = useOpener()
  const ping = useContactDetailPing({ event_name: 'profile_work_exp_card' })
  const { resumeTypeJudge, isNewGuide, isCompleteGuide, work_guide_type } = useWorkExpGuide(job.id, isMe)

  // The flag tells a tap on the guide from a tap on the card. Only a guide that asks for a new job
  // opens the editor with -1; a guide about this job opens it with the job's own id. The refill
  // flags tell the editor which fields were rejected.
  const edit = useTapOnce((isGuide: boolean) => {
    ping({ ping_type: isGuide ? 'guide_click' : 'edit_click', work_guide_type })
    openEditWorkExp(isGuide && isNewGuide ? -1 : job.id, {
      from: joined(component, 'profile_exp_card_click'),
      srcFrom: from,
      work_guide_type,
      isGuide,
      trackParams,
      refill_company: isRejected(job.company_ret),
      refill_position: isRejected(job.position_ret),
      refill_desc: isRejected(job.work_desc_ret),
    })
  })
  const fillEnd = useTapOnce(() => fillWorkEndDate(job, page))
  // One field under review is enough for the mark.
  const isUnderReview = Boolean(job.sus_company || job.sus_position || job.sus_department || job.sus_description)
  const title = (
    <TitleLine>
      <Names>
        <Name>{job.company}</Name>
        {job.judge === 1 ? <ExpMark verified>已认证</ExpMark> : null}
        {isMe && isUnderReview ? <ExpMark>审核中</ExpMark> : null}
        {isMe && job.status === hidden ? <ExpMark>仅自己可见</ExpMark> : null}
      </Names>
      <EditEntry isMe={isMe} showEditTag={isMe && Boolean(getWorkExpBadTipItem(job))} onPress={() => edit(false)} />
    </TitleLine>
  )
  // A guide that asks for a new job belongs to no card, so it appears over the first one only. A
  // guide about an existing job may appear over its card wherever that stands in the list.
  const guide = resumeTypeJudge && (isFirst || !isNewGuide) && (
    <ExpResumeGuide {...guideWords(work_guide_type)} isCompleteGuide={isCompleteGuide} handleEditExp={edit} />
  )
  return (
    <ExpCard
      guide={guide}
      joins={resumeTypeJudge && isCompleteGuide}
      logo={job.clogo || getResourceUri({ url: work })}
      title={title}
      line={[job.position, job.department].filter(Boolean).join(' · ')}
      dates={datesOf(job)}
      fill={isMe && !job.end_date ? { text: ' 补充离职时间', onPress: fillEnd } : undefined}
      description={job.description}
      tags={job.tags}
      onPress={isMe ? () => edit(false) : undefined}
    />
  )
}
