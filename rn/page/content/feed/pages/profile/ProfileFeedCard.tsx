/*
 * Draws one post of a member: publish status, body, first comment, time and views, and footer,
 * leaving out the parts that do not apply. pingFields builds the common tracking fields for clicks
 * and for exposure, so both describe a post alike. Taps on the card and on its body end in the
 * same wrapped handler, which also marks the post as read. Exposure is reported from outside
 * through pingFeedShow, which hangs on the exported component and which PostPreview calls.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { usePageContext } from '@/core/page/PageContext'
import { EXPOSURE_CHANNEL, pingback } from '@/core/tracking/pingback'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import { drawnForNews } from '@/page/content/feed/cards/frame/drawnForNews'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { pingAd, pingItemShow, topicField } from '@/page/content/feed/cards/frame/itemPings'
import { MyFeedInfo } from '@/page/content/feed/cards/post/MyFeedInfo'
import { postOf } from '@/page/content/feed/cards/post/postOf'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { CommentExcerpt } from '@/page/content/feed/pages/profile/CommentExcerpt'
import { ProfileFeedBody, type ProfileFeedLook } from '@/page/content/feed/pages/profile/ProfileFeedBody'
import { ProfileFeedFooter } from '@/page/content/feed/pages/profile/ProfileFeedFooter'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { checkOnline, isOnline } from '@/page/post/actions/isOnline'
import { isCooperationPost, isJobPost } from '@/page/post/blocks/text/postRules'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

interface Props extends ProfileFeedLook {
  feedData: FeedItem
  /** In the list, from 0. */
  position?: number
  extraFeedInfo?: ExtraFeedInfo
  /** The owner looks at the profile. */
  isMe?: boolean
  /** What was tapped once is written paler. */
  markRead?: boolean
  showTimeAndViews?: boolean
  profileCommentWidth?: number
  /** Sends a failed post again. */
  rePublishFeed?: () => void
}

const { Card } = makeParts(() => ({ Card: touchable({}) }))

/** The tab of what the member has liked and commented on. */
const interactionTab = 'interact'

/**
 * A feed without a post block still gives its id, request id, type and position; circle_id is then
 * undefined.
 */
const pingFields = (feed: FeedItem, position: number) => {
  const { topics, circle_info } = getPostBlock(feed) ?? {}
  return {
    feed_id: feed.id,
    request_id: feed.request_id,
    position,
    ...topicField(topics),
    feed_type: feed.feed_type,
    circle_id: circle_info?.id,
  }
}

/** A post on the profile of its author, who needs no naming. */
const PostOfMember = observer(function ProfileFeedCard(props: Props) {
  // A missing position is reported as -1, because 0 would name the first post of a list.
  const { feedData, position = -1, extraFeedInfo, isMe = false, markRead, showTimeAndViews, rePublishFeed } = props
  // The comment width follows contentWidth unless it is given: contentWidth 343 alone makes both
  // 343, and neither makes both 327.
  const { contentWidth = 327, profileCommentWidth = contentWidth } = props
  const context = usePageContext()
  const { tokens, isDark } = useTheme()
  // Lives as long as the mounted card; a card mounted anew starts out unread.
  const [hasRead, setRead] = useState(false)
  const feed = useCardItem(feedData)
  const post = postOf(feed)
  // extraFeedInfo is spread last, so a field of the same name in it replaces the one computed
  // here.
  const pingParams = { ...pingFields(feed, position), action: 'click', ...extraFeedInfo }
  const actions = itemActions({
    ...{ context, feed, position, extraFeedInfo, pingParams },
    copyText: post?.copy_text,
  })
  const onPressCard = useTapOnce(() => {
    // Only a post that is online turns paler, but the tap is passed on to the card's action either
    // way.
    if (markRead && isOnline(feed)) setRead(true)
    actions.onPressCard()
  })
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render. This is why copy_text above is read with an optional chain.
  if (!post) return null

  const onComment = () => {
    // A post that fails the check ends here, with nothing tracked and no page opened.
    if (!checkOnline(feed)) return
    trackEvent(EVENT_NAMES.FEED_COMMENT, pingParams)
    actions.pingClick(FeedClickArea.text)
    pingAd(feed, AdTrackEvent.click)
    actions.openDetail({ comment_if_need: 1 })
  }

  // Only the first comment is shown; a missing or empty list gives undefined, and the excerpt is
  // left out.
  const comment = feed.common?.comments?.lst?.[0]
  // Visitors see job and cooperation offers without a footer. Owners keep it, because the delete
  // link sits there.
  const isOffer = isJobPost(post) || isCooperationPost(post)
  // The body gets actions with onPressCard replaced by the wrapped handler; with the plain one, a
  // tap on the words would not mark the post as read. The delete link needs isMe and is withheld
  // on the interact tab, even from the owner.
  return (
    <Card activeOpacity={0.9} accessibilityRole="none" onPress={onPressCard} onLongPress={actions.onLongPressCard}>
      {feed.local_task_status === undefined ? null : (
        <PublishStatusView
          rePublishFeed={rePublishFeed}
          local_task_status={feed.local_task_status}
          publish_error_msg={feed.publish_error_msg || feed.lcoal_task_error_str_key}
          publish_success_msg={feed.publish_tip}
          publish_progress={feed.publish_progress}
          hash={feed.hash}
        />
      )}
      <ProfileFeedBody
        {...props}
        feed={feed}
        post={post}
        textColor={hasRead ? (isDark ? tokens['common-tertiary'] : '#999999') : undefined}
        actions={{ ...actions, onPressCard }}
      />
      {comment ? (
        <CommentExcerpt
          comment={comment}
          width={profileCommentWidth}
          onPress={() => actions.openDetail({ cid: comment.id })}
        />
      ) : null}
      {showTimeAndViews ? <MyFeedInfo feed={feed} post={post} isPlain /> : null}
      {isOffer && !isMe ? null : (
        <ProfileFeedFooter
          feed={feed}
          publish_time={post.header?.time_subtitle}
          showDelete={isMe && extraFeedInfo?.profileFeedTab !== interactionTab}
          actions={actions}
          onComment={onComment}
        />
      )}
    </Card>
  )
})

/**
 * Tells drawnForNews which tab the card stands in. As profileFeeds.test.tsx pins down, going from
 * tab "all" to "job" draws the card again, while a new category alone does not.
 */
const tabOf = ({ extraFeedInfo }: Props) => extraFeedInfo?.profileFeedTab

/**
 * Object.assign adds the function to the wrapped component itself, so callers need one import to
 * draw a card and to report it.
 */
export const ProfileFeedCard = Object.assign(drawnForNews(PostOfMember, tabOf), {
  // Sends the same sight three ways: as a tracked event, as a pingback with channel and author,
  // and through pingItemShow. In the first two, extra is spread last and wins over the common
  // fields.
  pingFeedShow(feed: FeedItem, position: number, extra: ExtraFeedInfo = {}) {
    const fields = pingFields(feed, position)
    trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, { ...fields, ...extra })
    pingback({
      exposure_channel: EXPOSURE_CHANNEL.FEED_NEW_ECONOMY_LIST,
      u2: getPostBlock(feed)?.header?.avatar_card?.avatar?.author_uid,
      feed_id: feed.id,
      request_id: feed.request_id,
      position,
      action: 'show',
      ...extra,
    })
    pingItemShow(feed)
  },
})
