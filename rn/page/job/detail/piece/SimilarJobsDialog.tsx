/*
 * Shows a dialog with further jobs once interest in one has been expressed, and opens the job that
 * is tapped. Whether it is visible is the caller's to keep: a tap asks for closing through onClose
 * and then hands the job to the opener, which waits before it opens the page. The header and the
 * opener are exported and work without the dialog.
 */
import { Image } from 'react-native'
import { OneLine } from '@/components/layout/OneLine'
import { PopupModal } from '@/components/overlay/PopupModal'
import { makeParts } from '@/components/parts/makeParts'
import { scrollView, text, touchable, view } from '@/components/parts/Part'
import { Settling } from '@/components/touch/Settling'
import { openNodePage } from '@/core/navigation/openers/openNodePage'
import { useTapOnce } from '@/core/util/useTapOnce'
import { useJobDetail } from '@/page/job/detail/JobDetailState'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import type { JobPing } from '@/page/job/jobPing'
import { getJobSalaryText } from '@/page/job/salaryTexts'
import sent from '@/resource/job/detail/sent.png'

interface HeaderProps {
  title: string
  subTitle: string
}

interface Props {
  visible: boolean
  /**
   * Rows are keyed by ejid, or by id where that is missing, so a job should not come twice.
   */
  jobs: readonly JobCardRecord[]
  /** The source code of what is opened from here. */
  fr?: string
  onClose: () => void
}

/**
 * The list is as tall as its rows until it reaches 360, and scrolls from there. A row takes about
 * 74 at the normal font size: 8 of margin, 24 of padding, 21 and 17 for the two lines and 4
 * between them. Four rows need 296 and fit; five need 370 and scroll.
 */
const { Header, Title, SubTitle, Jobs, Job, Position, Salary, Company } = makeParts(tokens => ({
  Header: view({ alignItems: 'center', paddingTop: 20, paddingHorizontal: 48, paddingBottom: 12 }),
  Title: text({ marginLeft: 6, fontSize: 18, fontWeight: '600', lineHeight: 26, color: tokens['common-primary'] }),
  SubTitle: text({ marginTop: 4, fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
  Jobs: scrollView({ flexGrow: 0, maxHeight: 360, paddingHorizontal: 16, paddingBottom: 16 }),
  Job: touchable({ marginTop: 8, padding: 12, borderRadius: 8, backgroundColor: tokens['tag-gray-bg'] }),
  Position: text({ flex: 1, fontSize: 15, fontWeight: '600', lineHeight: 21, color: tokens['common-primary'] }),
  Salary: text({ marginLeft: 12, fontSize: 14, fontWeight: '600', lineHeight: 21, color: tokens['common-blue'] }),
  Company: text({ marginTop: 4, fontSize: 12, lineHeight: 17, color: tokens['common-secondary'] }),
}))

export const SimilarJobsDialogHeader = ({ title, subTitle }: HeaderProps) => (
  <Header>
    <OneLine>
      <Image source={sent} style={{ width: 24, height: 24 }} />
      <Title accessibilityRole="header">{title}</Title>
    </OneLine>
    <SubTitle>{subTitle}</SubTitle>
  </Header>
)

/** The dialog has gone by then. */
const closingTime = 500

export function openSimilarJobDetail({ ejid }: JobCardRecord, { ping, fr }: { ping: JobPing; fr?: string }) {
  // Recorded at the tap, not after the wait, so the event does not depend on the page being
  // opened.
  ping('jobs_c_open_detail_in_guide_dialog')
  const query = { from: 'jobDetail_similarJobs_dialog', fr, ejid }
  setTimeout(() => openNodePage('jobs/job_detail', query, { title: '职位详情', flag: false }), closingTime)
}

/** Follows a resume: other jobs of the same kind. */
export function SimilarJobsDialog({ visible, jobs, fr, onClose }: Props) {
  const { ping } = useJobDetail()
  // onClose has to come first: the wait in openSimilarJobDetail is reckoned from the tap, and
  // covers the closing only if that starts at once.
  const open = useTapOnce((job: JobCardRecord) => {
    onClose()
    openSimilarJobDetail(job, { ping, fr })
  })
  return (
    <Settling after={visible}>
      <PopupModal visible={visible} showTitle={false} footer={null} onClose={onClose}>
        <SimilarJobsDialogHeader title="已表达兴趣" subTitle="看过这个职位的人还看了" />
        <Jobs>
          {jobs.map(job => (
            <Job key={job.ejid ?? job.id} activeOpacity={0.6} onPress={() => open(job)}>
              <OneLine>
                <Position numberOfLines={1}>{job.position}</Position>
                <Salary>{getJobSalaryText(job)}</Salary>
              </OneLine>
              <Company numberOfLines={1}>{[job.company, job.city].filter(Boolean).join('·')}</Company>
            </Job>
          ))}
        </Jobs>
      </PopupModal>
    </Settling>
  )
}
