import { useEffect } from 'react'
import type { ContentConfig } from '@/core/config/getContentConfig'
import { usePageContext } from '@/core/page/PageContext'
import { logV2 } from '@/core/tracking/pingUrls'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { MainFeedListStore } from '@/page/content/feed/home/MainFeedListStore'
import { getCacheData } from '@/page/content/feed/home/mainFeedCache'
import { showGuideTip } from '@/page/content/feed/home/publishGuide'
import { type FeedEnvelope, feedEnvelope } from '@/page/record/feed/FeedEnvelope'
import { feedItem } from '@/page/record/feed/FeedItem'

/** All kinds of authors: whether there is something to say is up to the server. */
const feedMainTipList = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]

/** How long the list that was kept stands still before it is loaded anew, in milliseconds. */
const firstLook = 200

type RouteFields = { data?: unknown; ad_data?: unknown; query?: Record<string, unknown> }

/** What the host opened the page with: a list that it has kept, an ad to begin with, and the push that led here. */
export function readStart({ data, ad_data, query }: RouteFields) {
  const kept = feedEnvelope(data)
  return {
    // Another page hands over data too: by which pages the member came.
    kept: kept?.feeds && kept,
    ad: feedItem(ad_data),
    pushParams: query?.is_push ? query : undefined,
  }
}

interface Options {
  store: MainFeedListStore
  contentConfig: Promise<ContentConfig>
  onOutdated: (reason: string) => void
  onFresh: () => void
}

/** Shows the list that was kept at once, and loads another when there is none, or when it is too old. */
export function useFeedStart({ store, contentConfig, onOutdated, onFresh }: Options) {
  const page = usePageContext()
  const tellOutdated = useEffectEvent(onOutdated)
  const tellFresh = useEffectEvent(onFresh)

  useEffect(() => {
    let isClosed = false
    let timer: ReturnType<typeof setTimeout> | undefined

    const check = async ({ cache_data_time = 0 }: FeedEnvelope) => {
      if (store.list.length === 0) return store.initFromStart()
      const { expand_list_cache = 0 } = await contentConfig
      if (isClosed) return
      // Its posts may all have been deleted meanwhile: then the page loads as if none had been kept.
      const isKept = store.list.length > 0
      const isOutdated = isKept && expand_list_cache > 0 && Date.now() - cache_data_time > expand_list_cache * 1000
      const reason = store.hasPushParams ? 'push_first_load' : 'out_date'
      timer = setTimeout(() => (isOutdated ? tellOutdated(reason) : tellFresh()), firstLook)
    }
    const start = async () => {
      const { kept, ad } = readStart(page.req)
      if (kept) {
        logV2(page, 'feed_main_list_cache', { use: '3' })
        await check(kept)
      } else {
        const cached = await getCacheData()
        // The member may have pulled the page down meanwhile.
        if (isClosed || store.list.length > 0) return
        store.initCacheData(cached, ad)
        await check(cached)
      }
    }
    const guide = async () => {
      if (!isClosed) await store.getPublishEntrance()
      if (!isClosed) showGuideTip(feedMainTipList)
    }
    start().then(guide)

    return () => {
      isClosed = true
      clearTimeout(timer)
    }
  }, [store, page, contentConfig])
}
