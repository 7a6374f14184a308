import type { PageContextValue } from '@/core/page/PageContext'
import { recordExposeInfo } from '@/core/tracking/exposeRecorder'
import { beginShowCard, firstShowCard } from '@/page/post/actions/feedPings'
import type { CardHandle, ExtraFeedInfo, FeedCard, StoreCard } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { asExposed, reportedTab } from '@/page/record/feed/feedScenes'

interface Shown {
  context: PageContextValue
  feed: FeedItem
  position: number
  extraFeedInfo?: ExtraFeedInfo
  /** What draws the item. Without it nothing was shown, unless the list's owner has drawn a card by itself. */
  renderer?: FeedCard | StoreCard
  card?: CardHandle | null
}

/** The item is in view: its show record goes out once, in whichever way its card has. */
export function recordFirstShow({ context, feed, position, extraFeedInfo, renderer, card }: Shown) {
  if (feed.exposed || !(renderer || card?.onShowPing)) return
  feed.exposed = true
  beginShowCard({ context, feed, position })
  const scene = extraFeedInfo?.tab ?? ''
  if (renderer?.pingFeedShow) {
    renderer.pingFeedShow(feed, position, { ...extraFeedInfo, tab: reportedTab(scene) })
    recordExposeInfo({ feed: asExposed(feed, scene), scene })
  } else if (card?.onShowPing) card.onShowPing()
  else firstShowCard({ context, feed, scene, position })
}
