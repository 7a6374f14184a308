import { useMemo, useRef, useState } from 'react'
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import { uniqueId } from '@/core/util/uniqueId'
import type { CompanyPing } from '@/page/company/data/CompanyPing'
import { CompanyJobCard } from '@/page/company/job/CompanyJobCard'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { fetchJobList } from '@/page/job/list/fetchJobList'

export interface CompanyJobsTabProps {
  webcid?: string
  ping: CompanyPing
}

const keyOf = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)

async function getJobs(page: number, filter: object) {
  const { job_list: list, remain } = await fetchJobList({ ...filter, page })
  return [{ list, remain: Number(remain) }, page + 1] as const
}

/** The open jobs of a company. The page around them scrolls. */
export function CompanyJobsTab({ webcid, ping }: CompanyJobsTabProps) {
  const [sid] = useState(uniqueId)
  const jobs = usePagedList({ fetcher: getJobs, filter: { webcid }, follow: followJobs })
  const shown = useRef(jobs.list)
  shown.current = jobs.list

  const renderJob = useMemo(() => {
    const getSlides = () => ({
      ejids: shown.current.flatMap(({ ejid, hidden }) => (ejid && !hidden ? ejid : [])),
      hasMore: false,
    })
    return ({ item, index }: { item: JobCardRecord; index: number }) => (
      <CompanyJobCard value={item} cardIndex={index} sid={sid} ping={ping} getSlides={getSlides} />
    )
  }, [sid, ping])
  return (
    <PagedFlatList
      pages={jobs}
      keyExtractor={keyOf}
      renderItem={renderJob}
      scrollEnabled={false}
      style={room}
      emptyText="这家公司还没有在招的职位"
      footerText="没有更多职位了"
    />
  )
}

const room = { paddingTop: 8 }
