import { useEffect, useState } from 'react'
import { hearNetwork } from '@/core/device/hearNetwork'
import { setStausBar } from '@/core/device/setStausBar'
import { setSwipeEnable } from '@/core/device/swipe'
import { hearAll } from '@/core/events/broadcastOf'
import { pageSwitched } from '@/core/events/pageSwitch'
import { toastThrottle } from '@/core/message/toast'
import { useBackButton } from '@/core/navigation/useBackButton'
import { type PageContextValue, usePageContext } from '@/core/page/PageContext'
import type { IncentiveVideoStore } from '@/page/ad/video/IncentiveVideoStore'

/** Runs the page of a rewarded video. */
export function useIncentiveVideo<Store extends IncentiveVideoStore>(
  VideoStore: new (page: PageContextValue) => Store,
) {
  const page = usePageContext()
  const [store] = useState(() => new VideoStore(page))

  useEffect(() => {
    setStausBar(page.react_id, false)
    // A swipe would leave without a word to the page that waits for the reward.
    setSwipeEnable(page.react_id, false)
    store.handleFetchVideoData()
    return hearAll(hearNetwork(warnOfCosts), pageSwitched.hear(store.changePage), store.leave)
  }, [page, store])
  useBackButton(() => store.handleBack())

  return store
}

/** The platform repeats itself. */
const warnOfCosts = (type: string) => type !== 'wifi' && toastThrottle('当前为非wifi环境，请注意流量消耗')
