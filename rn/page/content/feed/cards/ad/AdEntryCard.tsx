import { AdFeedCard } from '@/page/ad/AdFeedCard'
import type { AdCardProps } from '@/page/ad/AdItem'
import { broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import type { FeedCardProps } from '@/page/post/FeedCard'

/** How an ad leaves depends on the list in which it stands. */
const entryCard = (place?: Pick<AdCardProps, 'type' | 'isCircle'>) =>
  Object.assign(
    (props: FeedCardProps) => (
      // Without an id, other lists cannot learn which ad has gone: this one does.
      <AdFeedCard isV6 {...place} {...props} closeCallBack={() => broadcastFeedRemoved(props.feedData)} />
    ),
    { displayName: 'AdEntryCard', pingFeedShow: AdFeedCard.pingFeedShow },
  )

/** An ad among the items of a feed. */
export const AdEntryCard = entryCard()

/** The same among anonymous posts, whose lists know it by the number that its server gave it. */
export const AdAmongGossips = entryCard({ type: 'gossip_ad' })

/** In the list of a circle it goes from there alone. */
export const AdInCircle = entryCard({ isCircle: true })
