/*
 * Pages through the jobs that were looked at and draws each as a BigJobCard. Paging and row keys
 * are shared with the delivery list, through pagesOf and keyOfJob; only the request, the card and
 * the words differ.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { usePagedList } from '@/core/list/usePagedList'
import { BigJobCard } from '@/page/job/card/BigJobCard'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { keyOfJob } from '@/page/job/record/DeliveryList'
import { getJobBrowerList, pagesOf } from '@/page/job/record/deliveryApi'

/**
 * Built once for the module, so every render hands usePagedList the same function.
 */
const fetcher = pagesOf(getJobBrowerList)
const renderJob = ({ item, index }: { item: JobCardRecord; index: number }) => (
  <BigJobCard value={item} cardIndex={index} from="job_record" />
)

/** The jobs at which the member has looked, the last one first. */
export function BrowsedJobList(_props: { tabLabel?: string }) {
  const pages = usePagedList({ fetcher, follow: followJobs })
  return (
    <PagedFlatList
      pages={pages}
      keyExtractor={keyOfJob}
      renderItem={renderJob}
      emptyText="最近没有浏览过职位"
      footerText="没有更多浏览记录了"
      contentContainerStyle={room}
    />
  )
}

const room = { paddingTop: 8 }
