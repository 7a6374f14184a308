/*
 * Lists the deliveries below a reminder about the attached resume. The list starts again from the
 * server whenever resumeDelivered is broadcast, and followJobs is handed over for changes to jobs
 * that it already holds.
 */
import { PagedFlatList } from '@/components/list/PagedFlatList'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { followJobs } from '@/page/job/card/followJobs'
import type { JobCardRecord } from '@/page/job/JobCardRecord'
import { resumeDelivered } from '@/page/job/jobBroadcasts'
import { DeliveryCard } from '@/page/job/record/DeliveryCard'
import { getDeliveryList, pagesOf } from '@/page/job/record/deliveryApi'
import { BottomTip } from '@/page/job/record/deliveryCardParts'
import { AttachResumeReminder } from '@/page/job/resume/AttachResumeReminder'

const fetcher = pagesOf(getDeliveryList)
/**
 * Prefers ejid and takes id only where ejid is null or undefined: ejid 'job-1' with id 1 gives
 * 'job-1'. BrowsedJobList uses it too.
 */
export const keyOfJob = ({ ejid, id }: JobCardRecord) => String(ejid ?? id)
const renderDelivery = ({ item }: { item: JobCardRecord }) => <DeliveryCard job={item} />
/**
 * A single element for the module; being the same on every render, it gives React no reason to
 * render the reminder again along with the list.
 */
const reminder = <AttachResumeReminder fr="delivery_list" />

/** The jobs that have the member's resume. */
export function DeliveryList(_props: { tabLabel?: string }) {
  const pages = usePagedList({ fetcher, follow: followJobs })
  // A job that has just received a resume may not be among the loaded rows, so the list has to be
  // asked for again to show it.
  useBroadcast(resumeDelivered, pages.refresh)
  return (
    <PagedFlatList
      pages={pages}
      keyExtractor={keyOfJob}
      renderItem={renderDelivery}
      ListHeaderComponent={reminder}
      emptyText="还没有投递过职位"
      footerText={<BottomTip>没有更多投递记录了</BottomTip>}
    />
  )
}
