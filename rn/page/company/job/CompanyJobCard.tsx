import type { JobListCardProps } from '@/page/job/card/JobListCard'
import { JobListCard } from '@/page/job/card/JobListCard'

type Props = Pick<
  JobListCardProps,
  'value' | 'cardIndex' | 'ping' | 'isVisitorPattern' | 'sid' | 'dataType' | 'jobClickCallback' | 'getSlides'
>

/** A job on its company's page. */
export const CompanyJobCard = (props: Props) => (
  <JobListCard
    {...props}
    from="company_index"
    clickEvents={clickEvents}
    mountedEvent="company_index.company_job.job_card.show"
    query={jobPage}
  />
)

const clickEvents = ['company_index.company_job.job_card.click']
const jobPage = { from: 'company', fr: 'company', useAcceptTalk: 1 }
