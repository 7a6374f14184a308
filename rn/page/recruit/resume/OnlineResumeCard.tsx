/*
 * Shows an applicant's résumé in a card of fixed room and cuts off what does not fit. The head,
 * tip and tags come from the list item at once, while the experience waits for a request of its
 * own. The same loaded record feeds the bar at the bottom, which needs the attachments and the
 * email. A tap on the card leads to the whole résumé.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { RecordLoader } from '@/components/page/RecordLoader'
import { makeParts } from '@/components/parts/makeParts'
import { text, touchable, view } from '@/components/parts/Part'
import { useRecord } from '@/core/list/useRecord'
import type { WorkExp } from '@/core/member/WorkExp'
import { usePageContext } from '@/core/page/PageContext'
import { TalentHead } from '@/page/recruit/card/TalentHead'
import { TalentTags } from '@/page/recruit/card/TalentTags'
import { ResumeDetailMask } from '@/page/recruit/ResumeDetailMask'
import { getResumeInfo, type ResumeDetail } from '@/page/recruit/resume/fetchResumeData'
import { openApplicant } from '@/page/recruit/resume/openApplicant'
import { barHeight, ResumeHandlingBar } from '@/page/recruit/resume/ResumeHandlingBar'
import { size } from '@/page/recruit/resume/ResumeSlideStore'
import { TAB } from '@/page/recruit/talent/applicantTabs'
import type { TalentItem } from '@/page/recruit/talent/TalentItem'
import { useTalentList } from '@/page/recruit/talent/TalentListContext'

/**
 * The bar lies over the bottom of the card, so Content keeps barHeight free there. Without that
 * margin its last lines would run on beneath the buttons.
 */
const { Card, Content, Line, Section, Heading, Entry, Title, Words } = makeParts(tokens => ({
  Card: touchable({ flex: 1, borderRadius: 8, overflow: 'hidden', backgroundColor: tokens['bg-card'] }),
  Content: view({ flex: 1, gap: 16, marginBottom: barHeight, padding: 20, overflow: 'hidden' }),
  Line: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Section: view({ gap: 12 }),
  Heading: text({ fontSize: 15, fontWeight: '500', lineHeight: 21, color: tokens['common-primary'] }),
  Entry: view({ gap: 2 }),
  Title: text({ fontSize: 14, lineHeight: 20, color: tokens['common-primary'] }),
  Words: text({ fontSize: 13, lineHeight: 20, color: tokens['common-secondary'] }),
}))

/** One applicant's résumé, as far as there is room. A tap shows it whole, and the bar below decides about it. */
export const OnlineResumeCard = observer(function OnlineResumeCard({ item }: { item: TalentItem }) {
  const { auth_info } = usePageContext()
  const list = useTalentList()
  const { uid, webuid, ejid, trackable_token, tip } = item
  // Names both the person and the position, as one person may have applied for several.
  const question = { uid2: uid, webuid, ejid, trackable_token, fr: 'IM_resume_card' }
  // RecordLoader wraps the experience alone, so a slow or failed request does not take away the
  // head or the bar. Until the data is there the bar gets undefined and falls back to an empty
  // detail.
  const resume = useRecord({ fetcher: getResumeInfo, filter: question })
  return (
    <Card
      accessibilityRole="none"
      activeOpacity={0.9}
      pressThrottle={500}
      onPress={() => {
        // The place is the one the server gave, not the position of the card on screen.
        const place = { page: item.page, item_no: item.index, namesSource: false }
        openApplicant({ auth_info, talent: item, list, fr: TAB.APPLY, size, ...place })
      }}
    >
      <Content>
        {tip ? <Line numberOfLines={1}>{tip}</Line> : null}
        <TalentHead talent={item} />
        <TalentTags item={item} />
        <RecordLoader record={resume}>{detail => <Experience {...detail} />}</RecordLoader>
      </Content>
      <ResumeDetailMask bottomButtonHeight={barHeight} isLink />
      <ResumeHandlingBar item={item} detail={resume.data} />
    </Card>
  )
})

/**
 * Turns the first hyphen and a zero after it into a dot: "2019-07" and "2020-11" become "2019.7 -
 * 2020.11". An empty month is dropped together with the dash, so a job without an end date reads
 * "2019.7", and one without dates gives an empty line.
 */
const datesOf = ({ start_date = '', end_date = '' }: WorkExp) =>
  [start_date, end_date].flatMap(month => month.replace(/-0?/, '.') || []).join(' - ')

/**
 * A heading with its entries. Callers leave it out when there is nothing to put below, so that no
 * bare heading is shown.
 */
const Part = ({ title, children }: { title: string; children: ReactNode }) => (
  <Section>
    <Heading>{title}</Heading>
    {children}
  </Section>
)

/**
 * Lists that are missing count as empty. In an entry's title, blank pieces are filtered out before
 * joining, so a company without a position shows no stray "·". The keys join the id with the name
 * and start date, which keeps entries apart even where ids are missing or repeated.
 */
const Experience = ({ headline, work_exp = [], education = [] }: ResumeDetail) => (
  <>
    {headline ? (
      <Part title="个人介绍">
        <Words numberOfLines={3}>{headline}</Words>
      </Part>
    ) : null}
    {work_exp.length > 0 ? (
      <Part title="工作经历">
        {work_exp.map(job => (
          <Entry key={`${job.id} ${job.company} ${job.start_date}`}>
            <Title numberOfLines={1}>{[job.company, job.position].filter(Boolean).join('·')}</Title>
            <Line>{datesOf(job)}</Line>
            {job.description ? <Words numberOfLines={3}>{job.description}</Words> : null}
          </Entry>
        ))}
      </Part>
    ) : null}
    {education.length > 0 ? (
      <Part title="教育经历">
        {education.map(studies => (
          <Entry key={`${studies.id} ${studies.school} ${studies.start_date}`}>
            <Title numberOfLines={1}>{[studies.school, studies.department].filter(Boolean).join('·')}</Title>
            <Line>{datesOf(studies)}</Line>
          </Entry>
        ))}
      </Part>
    ) : null}
  </>
)
