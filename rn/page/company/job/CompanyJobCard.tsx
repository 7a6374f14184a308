import type { JobListCardProps } from '@/page/job/card/JobListCard'
import { JobListCard } from '@/page/job/card/JobListCard'
import { type JobPing, ping as sharedPing } from '@/page/job/jobPing'

type Props = Pick<
  JobListCardProps,
  'value' | 'cardIndex' | 'ping' | 'isVisitorPattern' | 'sid' | 'dataType' | 'jobClickCallback' | 'getSlides' | 'style'
>

/** A job on its company's page. */
export function CompanyJobCard({ ping = sharedPing, ...props }: Props) {
  const { stags_list = [], job_referral_agents } = props.value
  const known = {
    stags_list_cnt: stags_list.length,
    job_referral_agents_total: job_referral_agents?.agents?.total_cnt,
  }
  return (
    <JobListCard
      {...props}
      ping={(event, fields) => ping(event, { ...known, ...fields })}
      from="company_index"
      clickEvents={clickEvents}
      mountedEvent={shownEvent}
      query={jobPage}
    />
  )
}

const clickEvents = ['company_index.company_job.job_card.click']
const shownEvent = 'company_index.company_job.job_card.show'
const jobPage = { from: 'company', fr: 'company', useAcceptTalk: 1 }

/** Lists draw a card again whenever it comes back into view: of each job they record once that it was shown. */
export function tellJobsOnce(ping: JobPing = sharedPing): JobPing {
  const shown = new Set<unknown>()
  return (event, fields = {}) => {
    if (event === shownEvent && shown.has(fields.jid)) return
    if (event === shownEvent) shown.add(fields.jid)
    ping(event, fields)
  }
}
