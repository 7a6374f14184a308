import { useMemo } from 'react'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import { getPostBlock } from '@/page/content/record/feed/getPostBlock'

interface Posts {
  feeds: readonly FeedItem[]
  /** The owner's own that were sent from this page. */
  publishingFeeds: readonly FeedItem[]
  isMe?: boolean
}

const offersJob = (feed: FeedItem) => Boolean(getPostBlock(feed)?.is_job_card)

/** The one post that a profile shows, or whether it shows several instead: of somebody who posts nothing but jobs. */
export function useFeedData({ feeds, publishingFeeds, isMe }: Posts) {
  const displayFeed = publishingFeeds[0] ?? feeds[0] ?? null
  const showMultipleJobFeed = useMemo(() => !isMe && feeds.length > 1 && feeds.every(offersJob), [feeds, isMe])
  return { displayFeed, showMultipleJobFeed, hasFeed: feeds.length > 0 }
}
