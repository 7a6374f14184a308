import { uniq } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Avatar } from '@/components/avatar/Avatar'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { ping as track } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import { jobCardPing } from '@/page/job/card/jobCardPing'
import { type JobSlides, openJob } from '@/page/job/card/openJob'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'
import { getJobStatus } from '@/page/job/jobStatus'
import { getJobSalaryText } from '@/page/job/salaryTexts'
import { sendResume } from '@/page/job/sendResume'

export interface BigJobCardProps {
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
  /** The list around the job, as it is at the tap. */
  getSlides?: () => JobSlides
}

const { Card, Line, Title, Salary, Facts, Fact, Words, Company, CompanyLines, CompanyText, Ranking, Bottom } =
  makeParts((tokens, isDark) => ({
    Card: touchable({
      marginHorizontal: 12,
      marginBottom: 8,
      padding: 12,
      borderRadius: 8,
      backgroundColor: tokens['bg-card'],
    }),
    Line: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 }),
    Title: text({ flexShrink: 1, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
    Salary: text({ fontSize: 15, fontWeight: '600', lineHeight: 22, color: tokens['common-blue'] }),
    Facts: view({ flexDirection: 'row', gap: 6, marginTop: 8 }),
    Fact: text({
      flexShrink: 1,
      overflow: 'hidden',
      paddingHorizontal: 6,
      borderRadius: 4,
      fontSize: 12,
      lineHeight: 20,
      color: tokens['common-secondary'],
      backgroundColor: tokens['tag-gray-bg'],
    }),
    Words: text({ marginTop: 8, fontSize: 13, lineHeight: 19, color: tokens['common-secondary'] }),
    Company: view({ flexDirection: 'row', alignItems: 'center', gap: 8, flex: 1 }),
    CompanyLines: view({ flex: 1, gap: 2 }),
    CompanyText: text({ flexShrink: 1, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
    Ranking: text({ fontSize: 11, lineHeight: 15, color: isDark ? tokens['vip-text'] : '#AD6500' }),
    Bottom: view({ flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 10 }),
  }))

/** A job in a list, with a way to say that one is interested. */
export const BigJobCard = observer(function BigJobCard(props: BigJobCardProps) {
  const { sid = '', spreadUid: spread_uid, bigJobCardAb = 1 } = props
  const page = usePageContext()
  const job = watchRecord(props.value)
  const ping = jobCardPing(job, props, { stags_list_cnt: job.stags_list?.length ?? 0 })

  const tellMounted = useEffectEvent(() => {
    ping('job_card_mounted', { jid: job.id, u2: job.uid, sid, cid: job.cid ?? '' })
    props.pingCallBack?.()
  })
  useEffect(() => tellMounted(), [])
  if (job.hidden) return null

  const isDelivered = getJobStatus(job) === 'delivered'
  const open = () => openJob(job, { ...props, page, ping, sid, slides: props.getSlides?.() })
  const express = async () => {
    const { sendResumeProcessExp: process, showSuccessResumeRef: sheet } = props
    const success = process === '1' && sheet?.current ? '' : process === '2' ? '投递简历成功' : undefined
    const fr = 'new_tab_job_card'
    if (!(await sendResume({ job, fr, query: { spread_uid }, success }))) return
    track('jobs_candidate_send_resume', { fr, jid: job.id })
    if (success === '') sheet?.current?.show()
  }

  const { company, company_stage, company_scale, clogo, billboard_feed_text: ranking } = job
  const companyText = [company, company_stage, company_scale].filter(Boolean).join('·')
  const hasLogo = bigJobCardAb === 1 && job.cid !== undefined
  const companyLine = (
    <Company>
      {hasLogo ? <Avatar uri={clogo} size={32} shape="square" accessibilityLabel={company} /> : null}
      <CompanyLines>
        <CompanyText numberOfLines={1}>{companyText}</CompanyText>
        {ranking ? <Ranking numberOfLines={1}>{`优企 | ${ranking}`}</Ranking> : null}
      </CompanyLines>
    </Company>
  )
  return (
    <Card accessibilityRole="none" activeOpacity={0.8} onPress={open}>
      <Line>
        <Title numberOfLines={1}>{job.position}</Title>
        <Salary>{getJobSalaryText(job)}</Salary>
      </Line>
      {bigJobCardAb === 3 && companyLine}
      <Facts>
        {uniq([job.city, job.worktime, job.degree])
          .filter(Boolean)
          .map(fact => (
            <Fact key={fact} numberOfLines={1}>
              {fact}
            </Fact>
          ))}
      </Facts>
      {job.description ? <Words numberOfLines={2}>{job.description}</Words> : null}
      <Bottom>
        {bigJobCardAb !== 3 && companyLine}
        <ExpressInterestButton hasExpressed={isDelivered} handleSendResume={express} />
      </Bottom>
    </Card>
  )
})
