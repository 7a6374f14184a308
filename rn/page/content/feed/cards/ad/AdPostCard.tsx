import { Style1AdCard } from '@/page/ad/Style1AdCard'
import { broadcastFeedRemoved } from '@/page/content/feed/actions/scriptEvents'
import type { FeedCardProps } from '@/page/content/feed/cards/frame/FeedCard'

interface Props extends FeedCardProps {
  /** The room that the card has, where that is not the whole width. */
  window_width?: number
}

/** An ad that came as a post of the feed. */
export const AdPostCard = ({ ref, feedData, position, extraFeedInfo, window_width }: Props) => (
  <Style1AdCard
    ref={ref}
    isV6
    data={feedData}
    idx={position}
    window_width={window_width}
    pageName={extraFeedInfo?.pageName}
    // Many have no id by which lists would know them.
    closeCallBack={() => broadcastFeedRemoved(feedData)}
  />
)
