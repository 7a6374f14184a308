/*
 * Draws a real-name post in a list and offers its behaviour to the parent through a ref. The item
 * passes through `useCardItem`, `postOf` takes the post from it, and `itemActions` turns both into
 * handlers that the card, its header, `PostView` and `PostEnd` share. A tap on the card or its
 * text runs through `onPressCard`, which can mark the post as read before the action. With no post
 * the card draws nothing, yet its hooks still run. `pingFeedShow` hangs on the component itself,
 * so a list can record a showing without an instance; it builds its fields with the same
 * `pingFields` as the clicks.
 */
import { omit } from 'es-toolkit'
import { observer } from 'mobx-react-lite'
import { type ReactNode, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import { EXPOSURE_CHANNEL, pingback } from '@/core/tracking/pingback'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { detailQuery, itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { pingAd, pingItemShow, topicField } from '@/page/content/feed/cards/frame/itemPings'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { CardTagList } from '@/page/content/feed/cards/post/CardTagList'
import { MyFeedInfo } from '@/page/content/feed/cards/post/MyFeedInfo'
import { PostEnd } from '@/page/content/feed/cards/post/PostEnd'
import { PostView } from '@/page/content/feed/cards/post/PostView'
import { postOf } from '@/page/content/feed/cards/post/postOf'
import { QuotedCommentLine } from '@/page/content/feed/cards/post/QuotedCommentLine'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { getImageActionBarData } from '@/page/post/actions/getImageActionBarData'
import { isOnline } from '@/page/post/actions/isOnline'
import { getDetailSchema } from '@/page/post/actions/openFeedDetail'
import { cardInset } from '@/page/post/cardInset'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/post/FeedCard'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

interface Props extends FeedCardProps {
  /** The room inside of the card. */
  contentWidth?: number
  /** What was tapped once is written paler. */
  markRead?: boolean
  /** Unless false, the post names its topics, and its circle. */
  showTopics?: boolean
  /**
   * An omitted value counts as true, since `PostView` compares with false.
   */
  showCircleInfo?: boolean
  /**
   * Called during each render of the card, so it should return an element and do nothing else.
   */
  renderHeaderRightIcon?: () => ReactNode
  /**
   * Typed from the parameter of `itemActions`, which receives it unchanged, so the two signatures
   * can't drift apart.
   */
  afterClickCard?: Parameters<typeof itemActions>[0]['afterClickCard']
  /** Sends a failed post again. */
  rePublishFeed?: () => void
  /** Of the member's own posts, in a list of them. */
  showTimeAndViews?: boolean
}

/**
 * `paddingBottom` overrides the bottom part of `padding`. Where `PostEnd` draws its space of 12
 * instead of a bar, 4 + 12 leaves 16 below the post.
 */
const { Card } = makeParts(tokens => ({
  Card: touchable({
    padding: cardInset,
    paddingBottom: 4,
    backgroundColor: tokens['bg-card'],
  }),
}))

const { tagList } = StyleSheet.create({ tagList: { marginTop: 12 } })

/**
 * The event names that `itemActions` gets for this card's records.
 */
const events = {
  click: EVENT_NAMES.FEED_CLICK,
  like: EVENT_NAMES.FEED_LIKE,
  comment: EVENT_NAMES.FEED_COMMENT,
  share: EVENT_NAMES.FEED_SPREAD,
  unwill: 'feedback_card_click',
}

/**
 * The fields shared by click and show records. A show leaves `action` undefined here, and
 * `pingFeedShow` adds `action: 'show'` itself where it is needed.
 */
const pingFields = (feed: FeedItem, position: number, action?: 'click') => {
  // Without a post the fallback object leaves topics and circle undefined, so the record can still
  // be built from the item.
  const { topics, circle_info } = postOf(feed) ?? {}
  return {
    feed_id: feed.id,
    request_id: feed.request_id,
    is_cache: feed.is_cache,
    position,
    ...topicField(topics),
    action,
    feed_type: feed.feed_type,
    circle_id: circle_info?.id,
    src_content_id: feed.src_content_id,
  }
}

/**
 * `observer` draws the card again when observable fields that were read during its render change,
 * so values read only in a later callback don't cause a redraw.
 */
const PostCard = observer(function FeedPostCard(props: Props) {
  // A missing `position` is recorded as -1, which can't be confused with the first place, 0.
  const { ref, feedData, position = -1, extraFeedInfo, contentWidth, markRead, showTimeAndViews } = props
  const context = usePageContext()
  const { tokens } = useTheme()
  // Belongs to this mounted instance: it starts false and is only ever set to true, so a card
  // mounted anew is unread again.
  const [hasRead, setRead] = useState(false)
  const video = useRef<InlineVideoHandle>(null)
  const feed = useCardItem(feedData)
  const post = postOf(feed)

  // `extraFeedInfo` is spread last, so its values win over fields of the same name.
  const getPingParams = () => ({ ...pingFields(feed, position, 'click'), ...extraFeedInfo })
  // Built anew at each render, so the handlers get the item, position and ping fields of that
  // render.
  const actions = itemActions({
    ...{ context, feed, position, extraFeedInfo, events },
    pingParams: getPingParams(),
    appRoutes: true,
    copyText: post?.copy_text,
    afterClickCard: props.afterClickCard,
  })

  const onPressCard = useTapOnce(() => {
    // The text turns paler only if the list asked for it and the post is online; the tap itself
    // goes on in either case.
    if (markRead && isOnline(feed)) setRead(true)
    actions.onPressCard()
  })
  // A target set by the server opens directly and leaves the read mark alone. Without one, the
  // fold words act like a tap on the card.
  const onPressFoldToken = () => {
    const { fold_token_target: target } = feed.config ?? {}
    if (target) openSchemaThrottle(context, target)
    else onPressCard()
  }
  // Runs when the viewer asks for its bar, so the detail address is built then and not at each
  // render. `fr` is left out of the query that goes into that address.
  const getActionBarData = () => {
    const queryParams = omit(detailQuery({ context, feed, extraFeedInfo }), ['fr'])
    return getImageActionBarData(feed, getDetailSchema({ context, feedData: feed, queryParams }))
  }
  // There is no dependency list, so the handle is replaced after each render and its methods see
  // the current item and actions. It has to stand above the early return, because hooks must run
  // in the same order at each render.
  useImperativeHandle(ref, () => ({
    // A function, since the ref is still null during the first render and is filled later by the
    // media in `PostView`.
    getVideoRef: () => video.current,
    getPingParams,
    getActionBarData,
    handleAdPings: (event: number) => pingAd(feed, event),
    onPressCard,
    jumpToDetail: actions.openDetail,
    handleLike: actions.onClickLike,
    handleShare: actions.onClickShare,
    onClickUnwillItem: actions.onClickUnwillItem,
    onPressFoldToken,
  }))
  // No hook may be added below this line: an item whose post appears or vanishes would change the
  // number of hooks between renders.
  if (!post) return null

  // `local_task_status` is compared with undefined below, so a status of 0 still shows the
  // publishing line.
  const { config, common, local_task_status } = feed
  // Picks the first comment that has text: of the texts '', 'a', 'b' it quotes 'a'. If none has
  // text, or the server doesn't ask for a comment, no line is drawn.
  const comment = config?.show_comment ? common?.comments?.lst?.find(({ copy_text }) => copy_text) : undefined
  // Exactly 1 gives the header a delete button in place of the unwill icon; 0 or a missing value
  // gives the icon.
  const isOwn = config?.can_delete === 1
  return (
    <Card activeOpacity={0.9} accessibilityRole="none" onPress={onPressCard} onLongPress={actions.onLongPressCard}>
      {local_task_status === undefined ? null : <PublishStatus feed={feed} rePublishFeed={props.rePublishFeed} />}
      <PostView
        feed={feed}
        header={
          <FeedHeaderCore
            styleData={post}
            unwills_data={FeedUnwill.getUnwillsData(feed)}
            showUnwill={!isOwn}
            showDelBtn={isOwn}
            rightIcon={props.renderHeaderRightIcon?.()}
            onClickHeader={() => actions.pingClick(FeedClickArea.header)}
            onDelCard={actions.onDelete}
            onClickUnwillIcon={() => actions.pingClick(FeedClickArea.unwill)}
            onClickUnwillItem={actions.onClickUnwillItem}
          />
        }
        contentWidth={contentWidth}
        textColor={hasRead ? tokens['common-tertiary'] : undefined}
        showTopics={props.showTopics}
        showCircleInfo={props.showCircleInfo}
        scene={extraFeedInfo?.tab}
        videoRef={video}
        getActionBarData={getActionBarData}
        onPressText={onPressCard}
        onLongPressText={actions.onLongPressCard}
        onPressLink={actions.onPressRichTextUrl}
        onPressFoldToken={onPressFoldToken}
      >
        {post.tags?.length ? <CardTagList tags={post.tags} style={tagList} /> : null}
        {comment ? (
          <QuotedCommentLine comment={comment} onPress={() => actions.openDetail({ cid: comment.id })} />
        ) : null}
        {showTimeAndViews ? <MyFeedInfo feed={feed} post={post} /> : null}
        <PostEnd feed={feed} actions={actions} />
      </PostView>
    </Card>
  )
})

/** How a post fares that is being published. */
const PublishStatus = ({ feed, rePublishFeed }: { feed: FeedItem; rePublishFeed?: () => void }) => (
  <PublishStatusView
    rePublishFeed={rePublishFeed}
    local_task_status={feed.local_task_status}
    publish_error_msg={feed.publish_error_msg || feed.lcoal_task_error_str_key}
    publish_success_tip={feed.publish_tip_new}
    publish_progress={feed.publish_progress}
    hash={feed.hash}
    content_id={feed.id === undefined ? undefined : String(feed.id)}
    content_type="realname"
  />
)

/** A real-name post in a list of items. */
export const FeedPostCard = Object.assign(PostCard, {
  pingFeedShow(feed: FeedItem, position: number, extraFeedInfo: ExtraFeedInfo = {}) {
    // An item without a post is still recorded, with these fields undefined.
    const { is_from_push, header } = postOf(feed) ?? {}
    const { like_cnt: like, share_cnt: share, comment_cnt: comment } = feed.common?.action_bar ?? {}
    trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, {
      ...pingFields(feed, position),
      ...{ is_from_push, like, share, comment },
      ...extraFeedInfo,
    })
    pingback({
      exposure_channel: EXPOSURE_CHANNEL.FEED_NEW_ECONOMY_LIST,
      u2: header?.avatar_card?.avatar?.author_uid,
      feed_id: feed.id,
      request_id: feed.request_id,
      position,
      action: 'show',
      ...extraFeedInfo,
    })
    // The third record of a showing; unlike the two before it, it gets no position or extra
    // fields.
    pingItemShow(feed, { appRoutes: true })
  },
})
