import type { PageContextValue } from '@/core/page/PageContext'
import { trackBeginEvent, trackEndEvent } from '@/core/tracking/timedEvents'
import { recordFirstShow } from '@/page/content/feed/cards/host/recordFirstShow'
import type { CardHandle, ExtraFeedInfo, FeedCard, StoreCard } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { reportedTab } from '@/page/record/feed/feedScenes'
import { type FeedStyleKey, getCardType } from '@/page/record/feed/getCardType'

interface Shown {
  feed: FeedItem
  position: number
  extraFeedInfo?: ExtraFeedInfo
  card?: CardHandle | null
}

const viewTime = 'feed_view_time'
const timed: (FeedStyleKey | undefined)[] = ['style1', 'style44', 'style34', 'gossip']
/** Of an ad nothing is recorded, unless its card has begun to take the time. */
const ended = [...timed, 'newAdStyle']

const viewFields = ({ feed: { id: feed_id }, position, extraFeedInfo }: Shown) => ({
  feed_id,
  position,
  tab: reportedTab(extraFeedInfo?.tab),
})

/** An item has come into view: its card learns of it, its time begins, and the first time its show record goes out. */
export function showCell(shown: Shown & { context: PageContextValue; renderer?: FeedCard | StoreCard }) {
  const { feed, renderer, card } = shown
  card?.onWillShowCard?.()
  if (renderer && timed.includes(getCardType(feed)))
    trackBeginEvent(viewTime, String(feed.id), viewFields(shown), false)
  recordFirstShow(shown)
}

export function hideCell(hidden: Shown) {
  const { feed, card } = hidden
  card?.getVideoRef?.()?.pauseVideo()
  card?.onDidHideCard?.()
  if (ended.includes(getCardType(feed))) trackEndEvent(viewTime, String(feed.id), viewFields(hidden))
}
