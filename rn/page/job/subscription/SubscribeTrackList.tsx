/*
 * Shows one tab of pushed jobs to a subscriber and the way to a subscription to everybody else.
 * PushedJobs is mounted only while sub_state is truthy, so its list and listeners do not exist
 * without a subscription. A reload has three sources that share pages.refresh: the handle given to
 * the parent, a saved subscription, and a delivered resume.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react'
import { useBroadcast } from '@/core/events/useBroadcast'
import { usePagedList } from '@/core/list/usePagedList'
import { followJobs } from '@/page/job/card/followJobs'
import { resumeDelivered } from '@/page/job/jobBroadcasts'
import { clearDot } from '@/page/job/subscription/clearDot'
import { JobPushList } from '@/page/job/subscription/JobPushList'
import { NoSubscription } from '@/page/job/subscription/NoSubscription'
import { getPushedJobs, type SubscriptionState, subscriptionSaved } from '@/page/job/subscription/subscriptionRequests'

export interface TrackListHandle {
  refresh: () => Promise<void>
}

interface PushedProps extends Pick<SubscriptionState, 'first_state'> {
  ref?: Ref<TrackListHandle>
  /** 1 recommended, 2 viewed, 3 applied for. */
  type: number
  /** What is new of this kind has been seen once the list is here. */
  clearDotParam?: string
}

interface Props extends PushedProps, Pick<SubscriptionState, 'sub_state'> {
  /** For callers who name it: there is one style. */
  isNewStyle?: boolean
}

const applied = 3

const nothing: Record<number, string> = {
  1: '暂时没有符合条件的职位，换个条件试试',
  2: '还没有查看过推送的职位',
  3: '还没有投递过推送的职位',
}

/** The jobs of one tab of the subscription, or the way to one. */
export const SubscribeTrackList = ({ sub_state, ...pushed }: Props) =>
  sub_state ? <PushedJobs {...pushed} /> : <NoSubscription />

function PushedJobs({ ref, type, first_state, clearDotParam }: PushedProps) {
  const pages = usePagedList({ fetcher: getPushedJobs, filter: type, follow: followJobs })
  useImperativeHandle(ref, () => ({ refresh: pages.refresh }), [pages.refresh])
  const [showFirstSendResume, setShowFirstSendResume] = useState(true)
  useBroadcast(subscriptionSaved, pages.refresh)
  // A delivered resume reloads only the list of type 3, where the job now belongs. The lists of
  // types 1 and 2 are not reloaded from here.
  useBroadcast(resumeDelivered, () => {
    if (type === applied) pages.refresh()
  })

  // An empty list counts as seen too, a failed one does not. During a refresh this turns false, so
  // a refresh that ends well runs the effect again and clears the dot anew.
  const isLoaded = (pages.status === 'success' || pages.status === 'empty') && !pages.refreshing
  useEffect(() => {
    if (isLoaded && clearDotParam) clearDot(clearDotParam)
  }, [isLoaded, clearDotParam])
  return (
    <JobPushList
      pages={pages}
      type={type}
      showFirstSendResume={showFirstSendResume}
      setShowFirstSendResume={setShowFirstSendResume}
      emptyText={first_state && type === 1 ? '正在为你匹配职位，稍后再来看看' : nothing[type]}
      footer="没有更多职位了"
    />
  )
}
