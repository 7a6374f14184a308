/*
 * Draws a real-name post with its action bar and records its showing. `itemActions` makes the tap
 * handlers for card, text, links and bar from one set of tracking fields. The function for the
 * showing hangs on the component itself and builds on the same fields, so showings and clicks of a
 * post can be matched.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { trackEvent } from '@/core/tracking/trackEvent'
import { PostActionBar } from '@/page/content/feed/bar/PostActionBar'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/content/feed/cards/frame/FeedCard'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { pingItemShow, topicField } from '@/page/content/feed/cards/frame/itemPings'
import { PostView } from '@/page/content/feed/cards/PostView'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { EVENT_NAMES } from '@/page/content/feed/model/feedEvents'

const { Card } = makeParts(tokens => ({
  Card: touchable({ marginBottom: 8, backgroundColor: tokens['bg-card'] }),
}))

/**
 * The post may be missing: showings are recorded without the check that drawing makes, hence the
 * optional reads.
 */
const pingFields = ({ id, request_id, is_cache, style1: post, ...feed }: FeedItem, position: number) => ({
  feed_id: id,
  request_id,
  is_cache,
  position,
  ...topicField(post?.topics),
  feed_type: feed.feed_type,
  circle_id: post?.circle_info?.id,
  src_content_id: feed.src_content_id,
})

const PostCard = observer(function FeedPostCard({ feedData, position, extraFeedInfo }: FeedCardProps) {
  const context = usePageContext()
  // Watches the item, so a change to its record draws the card again. The check for a missing post
  // stands below both hooks, which must run on every render.
  const { style1: post } = watchRecord(feedData)
  if (!post) return null

  // `extraFeedInfo` is spread last, so a field of the same name in it replaces `position` or even
  // `action`.
  const actions = itemActions({
    ...{ context, feed: feedData, position, extraFeedInfo },
    pingParams: { ...pingFields(feedData, position), action: 'click', ...extraFeedInfo },
    appRoutes: true,
  })
  // The text gets the card's own handler too, so a tap on the words and one beside them do the
  // same.
  return (
    <Card activeOpacity={0.9} accessibilityRole="none" onPress={actions.onPressCard}>
      <PostView
        post={post}
        feed={feedData}
        numberOfLines={5}
        onPressText={actions.onPressCard}
        onPressLink={actions.onPressRichTextUrl}
      >
        <PostActionBar
          feed={feedData}
          onLike={actions.onClickLike}
          onComment={actions.onClickComment}
          onShare={actions.onClickShare}
        />
      </PostView>
    </Card>
  )
})

/** A real-name post in a feed list. */
export const FeedPostCard = Object.assign(PostCard, {
  // Can be called without drawing the card, so it uses no hooks and reads the item directly.
  pingFeedShow(feed: FeedItem, position: number, extraFeedInfo?: ExtraFeedInfo) {
    // These are the item's own counts; a like that the bar already shows but the server has not
    // confirmed is not in them.
    const { like_cnt: like, share_cnt: share, comment_cnt: comment } = feed.common?.action_bar ?? {}
    const is_from_push = feed.style1?.is_from_push
    trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, {
      ...pingFields(feed, position),
      ...{ is_from_push, like, share, comment },
      ...extraFeedInfo,
    })
    pingItemShow(feed, { appRoutes: true })
  },
})
