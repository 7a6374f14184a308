/*
 * Builds the page of the job circle in layers: the hunting preference is loaded first, then
 * `Circle` puts it into the context, and `Tabs` below draws the filter over posts and members.
 * Pulling the posts raises a counter in that context, which both tabs read in order to load anew.
 * The chosen filter reaches the posts only.
 */
import { use, useMemo, useState } from 'react'
import { Page } from '@/components/page/Page'
import { RecordLoader } from '@/components/page/RecordLoader'
import { ScrollableTabView } from '@/components/tab/ScrollableTabView'
import { useBroadcast } from '@/core/events/useBroadcast'
import { useRecord } from '@/core/list/useRecord'
import { JobCircleFilter } from '@/page/content/circle/job/JobCircleFilter'
import { JobCircleMemberList } from '@/page/content/circle/job/JobCircleMemberList'
import { JobCirclePosts } from '@/page/content/circle/job/JobCirclePosts'
import { useFeedListPage } from '@/page/content/feed/list/useFeedListPage'
import type { HuntingPreference } from '@/page/job/HuntingPreference'
import { getHuntingPreference } from '@/page/job/huntingPreferenceApi'
import { JobCircleContext } from '@/page/job/JobCircleContext'
import { huntingChanged } from '@/page/job/jobBroadcasts'
import { useFilterValue } from '@/page/job/useFilterValue'

const fetchPreference = () => getHuntingPreference()

/** Where those meet who look for the same kind of work. */
export default function JobSearchCirclePage() {
  const preference = useRecord({ fetcher: fetchPreference })
  // What is drawn below depends on the preference, so it is fetched again once it is told to have
  // changed.
  useBroadcast(huntingChanged, preference.retry)
  // No host refreshes a page of its own.
  useFeedListPage({ tabName: 'job_search_circle', onRefresh() {} })
  return (
    <Page pageTitle="求职圈">
      <RecordLoader record={preference}>{perferenceData => <Circle perferenceData={perferenceData} />}</RecordLoader>
    </Page>
  )
}

function Circle({ perferenceData }: { perferenceData: HuntingPreference }) {
  // Only the change counts, not the number: going from 0 to 1 makes the effect in `JobCirclePosts`
  // run again.
  const [refreshTrigger, setTrigger] = useState(0)
  const around = use(JobCircleContext)
  // Memoised so that a render without news does not hand a new object to all who read the context.
  // `around` is spread first, so the two fields set here win over its own.
  const value = useMemo(() => ({ ...around, perferenceData, refreshTrigger }), [around, perferenceData, refreshTrigger])
  return (
    <JobCircleContext value={value}>
      <Tabs onRefresh={() => setTrigger(refreshTrigger + 1)} />
    </JobCircleContext>
  )
}

/**
 * A component of its own because a hook reads the nearest provider above the component that calls
 * it: called in `Circle`, it would not see the value given there.
 */
function Tabs({ onRefresh }: { onRefresh: () => void }) {
  const choice = useFilterValue()
  return (
    <>
      <JobCircleFilter choice={choice} />
      <ScrollableTabView>
        <JobCirclePosts tabLabel="动态" filter={choice.filterValue} onRefresh={onRefresh} />
        <JobCircleMemberList tabLabel="成员" />
      </ScrollableTabView>
    </>
  )
}
