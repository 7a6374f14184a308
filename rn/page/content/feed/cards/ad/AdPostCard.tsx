import { Style1AdCard } from '@/page/ad/Style1AdCard'
import { broadcastFeedRemoved } from '@/page/content/feed/actions/scriptEvents'
import type { FeedCardProps } from '@/page/content/feed/cards/frame/FeedCard'

/** An ad that came as a post of the feed. */
export const AdPostCard = ({ ref, feedData, position, extraFeedInfo }: FeedCardProps) => (
  <Style1AdCard
    ref={ref}
    isV6
    data={feedData}
    idx={position}
    pageName={extraFeedInfo?.pageName}
    // Many have no id by which lists would know them.
    closeCallBack={() => broadcastFeedRemoved(feedData)}
  />
)
