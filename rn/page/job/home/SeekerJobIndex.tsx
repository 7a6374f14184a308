/*
 * Makes one JobTab for the page, opens it on mount and draws it with what the guides add. Until
 * unmount it also passes the tab two broadcasts: a changed preference and the host's wish to
 * refresh.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { hearAll } from '@/core/events/broadcastOf'
import { hostRefresh } from '@/core/events/hostRefresh'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { useJobGuides } from '@/page/job/home/guide/useJobGuides'
import { JobTab } from '@/page/job/home/JobTab'
import { SeekerJobView } from '@/page/job/home/SeekerJobView'
import { huntingChanged } from '@/page/job/jobBroadcasts'

/** The number of the host's tab. */
const hostType = 401

/** The host's tab 求职. */
const SeekerJobIndex = observer(function SeekerJobIndex() {
  const { react_id, req } = usePageContext()
  const [tab] = useState(() => new JobTab(req))

  // biome-ignore lint/correctness/useExhaustiveDependencies: the tab lives as long as the page
  useEffect(() => {
    return hearAll(
      tab.open(),
      huntingChanged.hear(tab.followPreference),
      hostRefresh.asked.hear(async asked => {
        // Both must match, so that a request meant for another tab or another page is neither
        // acted on nor answered here.
        if (asked.hosttype !== hostType || !isSameId(asked.react_id, react_id)) return
        // Returns at once while no list is mounted, and the host is still told.
        await tab.refreshForHost()
        hostRefresh.complete('', hostType)
      }),
    )
  }, [])
  return <SeekerJobView tab={tab} {...useJobGuides(tab)} />
})

export default SeekerJobIndex
