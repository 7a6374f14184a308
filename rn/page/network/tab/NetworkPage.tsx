/*
 * Opens the network tab in the newer or the older look, as the page's request parameters say. Both
 * looks run under one SWR setup with a cache of its own, which lives and ends with the page.
 */
import { useState } from 'react'
import { SWRConfig } from 'swr'
import { useOwnCache } from '@/core/page/askAgainOnline'
import { usePageContext } from '@/core/page/PageContext'
import { requestCacheFetcher } from '@/core/request/requestCacheFetcher'
import { isNetworkUseV7Style } from '@/page/network/networkTabs'
import { NetworkPageV6 } from '@/page/network/tab/NetworkPageV6'
import { NetworkPageV7 } from '@/page/network/tab/NetworkPageV7'
import { useSearchGuide } from '@/page/network/tab/top/useSearchRecGuide'

/** The host's tab 人脉. What its blocks ask is kept as long as the page lives. */
export default function NetworkPage() {
  // Made once by the state's initializer, so a new render doesn't bring a new setup. With
  // revalidateIfStale off, a block that mounts again shows what is cached without asking anew.
  const [cache] = useState(() => ({
    provider: () => new Map(),
    fetcher: requestCacheFetcher,
    revalidateIfStale: false,
  }))
  return (
    <SWRConfig value={cache}>
      <Body />
    </SWRConfig>
  )
}

/**
 * Separate from NetworkPage because hooks see only a SWRConfig that stands above their component.
 */
function Body() {
  const { req } = usePageContext()
  useOwnCache()
  useSearchGuide()
  return isNetworkUseV7Style(req) ? <NetworkPageV7 /> : <NetworkPageV6 />
}
