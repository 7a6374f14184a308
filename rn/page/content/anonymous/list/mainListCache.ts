import { currentPage } from '@/core/page/currentPage'
import { record } from '@/core/record/record'
import type { Shaped } from '@/core/record/Shape'
import { listOf, number, text } from '@/core/record/values'
import * as hostStorage from '@/core/storage/hostStorage'
import { feedItem } from '@/page/record/feed/FeedItem'

// The first page of the list of anonymous posts, which the next start shows before any request has answered.

export const keptList = record({
  data: listOf(feedItem),
  remain: number,
  request_id: text,
  cache_data_time: number,
})

export interface KeptList extends Shaped<typeof keptList> {}

/** Each member has a cache of their own. */
export const getCacheKey = () => `${currentPage.credentials.u ?? ''}_GossipMainListV7_page_cache`

/** An empty record when nothing is kept. */
export async function getCacheData(key = getCacheKey()): Promise<KeptList> {
  const kept = keptList(await hostStorage.getCacheData(key))
  return kept?.data?.length ? kept : {}
}

/** A list that has only changed a little since it came keeps its time. */
export function setCacheData(kept: KeptList, key = getCacheKey(), time = Date.now()) {
  kept.cache_data_time = time
  hostStorage.setCacheData(key, kept)
}
