import { currentPage } from '@/core/page/currentPage'
import * as hostStorage from '@/core/storage/hostStorage'
import { type FeedEnvelope, feedEnvelope } from '@/page/record/feed/FeedEnvelope'

// The first page of a feed, which the next start shows before any request has answered.

/** Each member has a cache of their own, and so has each tab where there are several. */
export const getCacheKey = (tabKey?: string) =>
  `${currentPage.auth_info.u ?? ''}_MainFeedListV7${tabKey ? `_${tabKey}` : ''}_page_cache`

/** An empty envelope when nothing is kept. */
export const getCacheData = async (key = getCacheKey()): Promise<FeedEnvelope> =>
  feedEnvelope(await hostStorage.getCacheData(key)) ?? {}

export const setCacheData = (envelope: FeedEnvelope, key = getCacheKey()) => hostStorage.setCacheData(key, envelope)
