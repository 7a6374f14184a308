import { compareShallow, computed } from 'mobx'
import { useMemo } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import type { FeedItem } from '@/page/record/feed/FeedItem'

/**
 * The item of a card, for an observer. It is drawn again when the item changes, but not for a like or a new count: those
 * are the action bar's, which watches them itself.
 */
export function useCardItem(feed: FeedItem) {
  const shown = useMemo(() => computed(() => withoutCounts(watchRecord(feed)), { equals: compareShallow }), [feed])
  shown.get()
  return feed
}

function withoutCounts({ common = {}, exposed, ...feed }: FeedItem) {
  const { action_bar, attitude, ...shown } = common
  return { ...feed, ...shown }
}
