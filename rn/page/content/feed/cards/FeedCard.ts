import type { ComponentType } from 'react'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

export interface FeedCardProps {
  feedData: FeedItem
  position: number
  /** The list's tracking fields. */
  extraFeedInfo?: ExtraFeedInfo
}

export interface ExtraFeedInfo {
  category?: string
  tab?: string
  fr?: string
}

/** What a list draws for one card style. */
export type FeedCard = ComponentType<FeedCardProps> & {
  /** Sends the show record; the list calls it once for each item. */
  pingFeedShow?: (feed: FeedItem, position: number, extraFeedInfo?: ExtraFeedInfo) => void
}
