import type { ComponentType, Ref } from 'react'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { FeedStyleKey } from '@/page/record/feed/getCardType'

/** What the list tells of itself. All of it goes into the records of its cards. */
export interface ExtraFeedInfo {
  category?: string
  tab?: string
  fr?: string
  pageName?: string
  [field: string]: unknown
}

/** What a list calls on a card that it has drawn. Each is there only where the card needs it. */
export interface CardHandle {
  /** The card has come into view, again or for the first time. */
  onWillShowCard?: () => void
  onDidHideCard?: () => void
  /** Sends the show record, for a card without `pingFeedShow`. */
  onShowPing?: () => void
  getVideoRef?: () => InlineVideoHandle | null | undefined
  // Card hosts have these of whatever card they draw.
  playVideo?: () => void
  pauseVideo?: () => void
}

/** Of a card that a list of items draws. Whatever else the list has in its `itemProps` comes too. */
export interface FeedCardProps {
  ref?: Ref<CardHandle>
  feedData: FeedItem
  position: number
  extraFeedInfo?: ExtraFeedInfo
}

/** Of a card that a list of card stores draws. */
export interface StoreCardProps<Store> {
  ref?: Ref<CardHandle>
  dataStore: Store
  idx: number
  /** Names the list. */
  scene?: string
  /** The list shows what friends do. */
  isSocial?: boolean
  /** The newer look. */
  isV6?: boolean
  /** The newer control for what is not wanted. */
  isInUnwillAb?: boolean
}

interface ShowRecord {
  /** Sends the show record; the list calls it once for each item. */
  pingFeedShow?: (feed: FeedItem, position: number, extraFeedInfo?: ExtraFeedInfo) => void
}

/** What a list draws for one card style. */
export type FeedCard = ComponentType<FeedCardProps> & ShowRecord

/** The same in a list of card stores. */
// biome-ignore lint/suspicious/noExplicitAny: each card knows the store that is made for its style
export type StoreCard = ComponentType<StoreCardProps<any>> & ShowRecord

export type FeedCardMap = Partial<Record<FeedStyleKey, FeedCard>>
