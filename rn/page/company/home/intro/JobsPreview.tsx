/*
 * Shows up to one page of a company's jobs, asked for three at a time, with a title link to the
 * full list. Until jobs arrive, or if there are none, it draws nothing.
 */
import { usePagedList } from '@/core/list/usePagedList'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { IntroSection } from '@/page/company/home/intro/IntroSection'
import { CompanyJobCard } from '@/page/company/job/CompanyJobCard'
import { followJobs } from '@/page/job/card/followJobs'
import { fetchJobList } from '@/page/job/list/fetchJobList'

interface Props {
  webcid?: string
  ping: CompanyPing
  onTitleClick: () => void
}

/**
 * Answers with the page and the number of the next one: page 1 gives its list and 2.
 */
async function getFirstJobs(page: number, { webcid }: Pick<Props, 'webcid'>) {
  const { job_list: list } = await fetchJobList({ webcid, page, count: 3 })
  return [{ list }, page + 1] as const
}

/** The first jobs of a company, and the way to all of them. */
export function JobsPreview({ webcid, ping, onTitleClick }: Props) {
  const { list } = usePagedList({ fetcher: getFirstJobs, filter: { webcid }, follow: followJobs })
  return list.length > 0 ? (
    <IntroSection title="热招职位" more="全部职位" onMore={onTitleClick}>
      {list.map((job, place) => (
        <CompanyJobCard key={job.ejid ?? job.id} value={job} cardIndex={place} ping={ping} style={inCard} />
      ))}
    </IntroSection>
  ) : null
}

/**
 * The section's body already pads its content, so the cards give up their own side spacing.
 */
const inCard = { marginHorizontal: 0, marginBottom: 0, paddingHorizontal: 0 }
