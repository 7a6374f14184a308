import { AdFeedCard } from '@/page/ad/AdFeedCard'
import { broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import type { FeedCardProps } from '@/page/post/FeedCard'

const Entry = (props: FeedCardProps) => (
  // Without an id, other lists cannot learn which ad has gone: this one does.
  <AdFeedCard isV6 {...props} closeCallBack={() => broadcastFeedRemoved(props.feedData)} />
)

/** An ad among the items of a feed. */
export const AdEntryCard = Object.assign(Entry, {
  displayName: 'AdEntryCard',
  pingFeedShow: AdFeedCard.pingFeedShow,
})
