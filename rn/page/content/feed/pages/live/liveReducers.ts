/*
 * Holds the three fields that the page of a live room draws from, each set by one action of
 * `fetchFeeds`. It starts as `fetching`, so the page opens in its loading state.
 */
import { createReducer } from '@/core/store/createReducer'
import type { CoverLoading } from '@/page/content/feed/pages/live/fetchFeeds'
import type { FeedEnvelope } from '@/page/record/feed/FeedEnvelope'

/** What the page of a live room keeps. */
export const liveReducers = {
  live: createReducer(
    { cover: 'fetching' as CoverLoading['feeds'], reply: {} as FeedEnvelope, failure: '' },
    {
      change_cover_loading: (slice, { payload }: { payload: CoverLoading }) => slice.set('cover', payload.feeds),
      live_failure: (slice, { payload }: { payload: string }) => slice.set('failure', payload),
      // Replaces the whole reply; nothing of an earlier one is merged in.
      normal_feeds: (slice, { payload }: { payload: FeedEnvelope }) => slice.set('reply', payload),
    },
  ),
}

export interface LiveState {
  live: ReturnType<typeof liveReducers.live>
}
