import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { handleFeedLike } from '@/page/content/feed/actions/handleFeedLike'
import { openFeedDetail } from '@/page/content/feed/actions/openFeedDetail'
import { actionBarOf } from '@/page/content/feed/actions/shownLike'
import { PostActionBar } from '@/page/content/feed/bar/PostActionBar'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/content/feed/cards/FeedCard'
import { PostView } from '@/page/content/feed/cards/PostView'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'

const { Card } = makeParts(tokens => ({
  Card: touchable({ marginBottom: 8, backgroundColor: tokens['bg-card'] }),
}))

const pingFields = ({ id, request_id }: FeedItem, position: number, extraFeedInfo?: ExtraFeedInfo) => ({
  feed_id: id,
  request_id,
  position,
  ...extraFeedInfo,
})

const PostCard = observer(function FeedPostCard({ feedData, position, extraFeedInfo }: FeedCardProps) {
  const context = usePageContext()
  const { style1: post } = watchRecord(feedData)
  if (!post) return null

  const fields = pingFields(feedData, position, extraFeedInfo)

  const openDetail = () => {
    trackEvent('feed_click', { ...fields, action: 'click', area: 1 })
    const queryParams = { fr_category: extraFeedInfo?.category, fr_tab: extraFeedInfo?.tab }
    openFeedDetail({ context, feedData, queryParams })
  }
  const trackLink = (url: string) =>
    trackEvent('feed_click', { ...fields, action: 'click', area: 12, rich_text_url: url })
  const like = () => {
    trackEvent('feed_like', { ...fields, action: actionBarOf(feedData).liked ? 'unlike' : 'like' })
    handleFeedLike(feedData)
  }

  return (
    <Card activeOpacity={0.9} accessibilityRole="none" onPress={openDetail}>
      <PostView post={post} numberOfLines={5} onPressText={openDetail} onPressLink={trackLink}>
        <PostActionBar feed={feedData} onLike={like} onComment={openDetail} />
      </PostView>
    </Card>
  )
})

/** A real-name post in a feed list. */
export const FeedPostCard = Object.assign(PostCard, {
  pingFeedShow(feed: FeedItem, position: number, extraFeedInfo?: ExtraFeedInfo) {
    const { like_cnt: like, comment_cnt: comment } = feed.common?.action_bar ?? {}
    trackEvent('feed_refresh_feedshow', { ...pingFields(feed, position), like, comment, ...extraFeedInfo })
  },
})
