import { useMemo } from 'react'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Posts {
  feeds: readonly FeedItem[]
  /** The owner's own that were sent from this page. */
  publishingFeeds: readonly FeedItem[]
  isMe?: boolean
}

const offersJob = ({ style1, style46 }: FeedItem) => Boolean(style1?.is_job_card || style46?.is_job_card)

/** The one post that a profile shows, or whether it shows several instead: of somebody who posts nothing but jobs. */
export function useFeedData({ feeds, publishingFeeds, isMe }: Posts) {
  const displayFeed = publishingFeeds[0] ?? feeds[0] ?? null
  const showMultipleJobFeed = useMemo(() => !isMe && feeds.length > 1 && feeds.every(offersJob), [feeds, isMe])
  return { displayFeed, showMultipleJobFeed, hasFeed: feeds.length > 0 }
}
