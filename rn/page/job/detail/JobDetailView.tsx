import { uniq } from 'es-toolkit'
import type { ReactNode } from 'react'
import { PersonRow } from '@/components/layout/PersonRow'
import { KTScrollView } from '@/components/list/KTScrollView'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import { PADDING_BOTTOM } from '@/components/theme/textStyles'
import { ExpressInterestButton } from '@/page/job/card/ExpressInterestButton'
import type { JobDetail } from '@/page/job/detail/jobDetailRequests'
import { getJobSalaryText } from '@/page/job/salaryTexts'

interface Props {
  job: NonNullable<JobDetail['job']>
  creator?: JobDetail['job_user_card']
  isSent: boolean
  onSend: () => void
  onProgress: () => void
  onCreator: () => void
  /** Below the description. */
  children?: ReactNode
}

const { Frame, Section, Title, Salary, Facts, Fact, Heading, Words, Bar } = makeParts(tokens => ({
  Frame: view({ flex: 1 }),
  Section: view({ marginBottom: 8, padding: 16, backgroundColor: tokens['bg-card'] }),
  Title: text({ fontSize: 20, fontWeight: '600', lineHeight: 28, color: tokens['common-primary'] }),
  Salary: text({ marginTop: 4, fontSize: 16, fontWeight: '600', lineHeight: 24, color: tokens['common-blue'] }),
  Facts: view({ flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 8 }),
  Fact: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Heading: text({ marginBottom: 8, fontSize: 16, fontWeight: '600', lineHeight: 22, color: tokens['common-primary'] }),
  Words: text({ fontSize: 14, lineHeight: 22, color: tokens['common-primary'] }),
  Bar: view({
    paddingTop: 10,
    paddingBottom: 10 + PADDING_BOTTOM,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: tokens['common-border'],
    backgroundColor: tokens['bg-card'],
  }),
}))

/** One job: what it is, who has put it up, and a way to say that one is interested. */
export function JobDetailView({ job, creator, isSent, onSend, onProgress, onCreator, children }: Props) {
  const facts = [
    [job.province, job.city].filter(Boolean).join('·'),
    job.work_time_str ?? job.worktime,
    job.degree_str ?? job.degree,
  ]
  return (
    <Frame>
      <KTScrollView>
        <Section>
          <Title>{job.position}</Title>
          <Salary>{getJobSalaryText(job)}</Salary>
          <Facts>
            {uniq(facts)
              .filter(Boolean)
              .map(fact => (
                <Fact key={fact}>{fact}</Fact>
              ))}
          </Facts>
        </Section>
        {creator ? <PersonRow person={creator} onPress={onCreator} style={{ marginBottom: 8 }} /> : null}
        {job.description ? (
          <Section>
            <Heading>职位描述</Heading>
            <Words selectable>{job.description}</Words>
          </Section>
        ) : null}
        {children}
      </KTScrollView>
      <Bar>
        <ExpressInterestButton isSendResume={isSent} handleSendResume={onSend} gotoProgressPage={onProgress} />
      </Bar>
    </Frame>
  )
}
