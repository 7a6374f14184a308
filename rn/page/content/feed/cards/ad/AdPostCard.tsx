import { usePageContext } from '@/core/page/PageContext'
import { Style1AdCard } from '@/page/ad/Style1AdCard'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { broadcastFeedRemoved } from '@/page/post/actions/scriptEvents'
import type { FeedCardProps } from '@/page/post/FeedCard'
import { FeedClickArea } from '@/page/record/feed/feedEvents'

interface Props extends FeedCardProps {
  /** The room that the card has, where that is not the whole width. */
  window_width?: number
}

/** An ad that came as a post of the feed. */
export function AdPostCard({ ref, feedData, position, extraFeedInfo, window_width }: Props) {
  const context = usePageContext()
  const { text, copy_text: copyText = text } = feedData.style1 ?? {}
  const { onLongPressCard, pingClick } = itemActions({ context, feed: feedData, position, pingParams: {}, copyText })
  return (
    <Style1AdCard
      ref={ref}
      isV6
      data={feedData}
      idx={position}
      window_width={window_width}
      pageName={extraFeedInfo?.pageName}
      onLongPress={onLongPressCard}
      onPressUrl={rich_text_url => pingClick(FeedClickArea.content_url, { rich_text_url })}
      // Many have no id by which lists would know them.
      closeCallBack={() => broadcastFeedRemoved(feedData)}
    />
  )
}
