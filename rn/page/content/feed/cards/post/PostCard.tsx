/*
 * Draws a post from a store inside `StorePostFrame`, with blocks that depend on the scene and the
 * post. `useStorePost` gives the feed, the post, the handlers and the video ref that the blocks
 * share. The side margin is settled first, then the column, then the width of the content, from
 * which pictures, video, header and tags take theirs. A tap on the text or the poll passes through
 * `onPressCard`, which sets the read mark before the action runs.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import { trackEvent } from '@/core/tracking/trackEvent'
import { ConcernReply } from '@/page/content/feed/cards/pieces/ConcernReply'
import { CircleSourceLine } from '@/page/content/feed/cards/post/CircleSourceLine'
import { columnWidth } from '@/page/content/feed/cards/post/columnWidth'
import { MajorCircleCard } from '@/page/content/feed/cards/post/MajorCircleCard'
import { MyFeedInfo } from '@/page/content/feed/cards/post/MyFeedInfo'
import { PostRating } from '@/page/content/feed/cards/post/PostRating'
import { PostVote } from '@/page/content/feed/cards/post/PostVote'
import { StorePostCorner } from '@/page/content/feed/cards/post/StorePostCorner'
import { besideHotContent, StorePostFrame, type StorePostProps } from '@/page/content/feed/cards/post/StorePostFrame'
import { StorePostHeader } from '@/page/content/feed/cards/post/StorePostHeader'
import { StorePostNote } from '@/page/content/feed/cards/post/StorePostNote'
import { showsTags } from '@/page/content/feed/cards/post/StorePostTags'
import { SubmittedPostLine } from '@/page/content/feed/cards/post/SubmittedPostLine'
import { TouchableWords } from '@/page/content/feed/cards/post/TouchableWords'
import { useStorePost } from '@/page/content/feed/cards/post/useStorePost'
import { FeedActionBar } from '@/page/post/bar/like/FeedActionBar'
import { HotBlock } from '@/page/post/blocks/media/HotBlock'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import { TopicList } from '@/page/post/blocks/media/TopicList'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import { FeedQuoteCard } from '@/page/post/blocks/text/FeedQuoteCard'
import { FeedTagRow } from '@/page/post/blocks/text/FeedTagRow'
import { HandpickedTag } from '@/page/post/blocks/text/HandpickedTag'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'

interface Props extends StorePostProps {
  /**
   * Drops the author's header, and also the line that replaces it among submitted posts.
   */
  hideHeader?: boolean
  /**
   * Goes to the corner control, and also keeps a deletable post from reserving room for that
   * control.
   */
  hideDelete?: boolean
  /** Stands at the end of the header. */
  operateView?: ReactNode
  /** Neither names the circle of the post nor links to it. */
  hideMjorCircle?: boolean
  /** How often the post was read, in the list of what the member has submitted. */
  showViews?: boolean
  /** The video keeps its distance from the edge. */
  fitVideoWidth?: boolean
  hideTitleIcon?: boolean
  /** Text in the newer form, in which the title has links too. */
  newRichText?: boolean
  /** What was tapped once is written paler. */
  markRead?: boolean
  /**
   * The mark also needs `company_well_chosen_tag` on the post; neither is enough alone.
   */
  canShowCompanyHandpickIcon?: boolean
  /**
   * Handed to the mark as its `onShow`, so it plays no part when the mark isn't drawn.
   */
  onCompanyHandpickTagShow?: () => void
  /** Goes with the record of a pressed link. */
  pingParams?: Record<string, unknown>
  /**
   * Sent with the records of the circle card at the end of the post.
   */
  tab?: string
  /**
   * Replaces the default side margin, in the padding and, unless `showTopTen` is set, in the width
   * calculation too.
   */
  marginHorizontal?: number
}

/**
 * `Handpicked` is lifted out of the flow and above the top of `Body`, so it overlaps what stands
 * before the text; `zIndex` keeps it in front.
 */
const { Source, Body, Handpicked, Bar } = makeParts(() => ({
  Source: part(CircleSourceLine, { marginBottom: 16 }),
  Body: view({ marginTop: 16 }, { isV6: { marginTop: 10 } }),
  Handpicked: part(HandpickedTag, { position: 'absolute', top: -20.5, right: 0, zIndex: 1 }),
  Bar: part(FeedActionBar, {}, { isApart: { marginTop: 8 }, showTopTen: { marginLeft: -18 } }),
}))

/** The width of the pictures. */
const pictures = 320

/**
 * These styles live outside the component, so each render passes the same objects on.
 */
const underTitle = { marginBottom: 10 }
const aboveMedia = { marginTop: 9 }
const aboveComments = { marginTop: 12 }
/**
 * Room on the right of the submitted line for the control in the card's corner.
 */
const besideControl = { marginRight: 24 }
const lastInCard = { marginBottom: 15 }

/** A post on the pages of companies, creators and members. */
export const PostCard = observer(function PostCard(props: Props) {
  // `scene` falls back to an empty string, so the comparisons and calls below get a string when
  // the caller names none.
  const { dataStore, idx, scene = '', isV6, showTopTen, style, markRead, hideMjorCircle, newRichText, tab } = props
  const { feed, post, actions, videoRef } = useStorePost(props)
  const { tokens, isDark } = useTheme()
  const [hasRead, setRead] = useState(false)

  // `??` keeps an explicit 0, which draws the post without side padding.
  const aside = props.marginHorizontal ?? (isV6 ? 16 : 20)
  const place = { marginTop: isV6 ? 16 : 20, paddingHorizontal: aside }
  // Both side margins are taken off, 2 * 16 = 32 in V6 and 2 * 20 = 40 otherwise; with
  // `showTopTen` the frame's own `besideHotContent` is used instead.
  const column = columnWidth({ beside: showTopTen ? besideHotContent : 2 * aside, showTopTen, scene })
  // In the creator's home feed a column of 335 leaves 327. Pictures then stop at their limit of
  // 320, while a fitted video gets 327 - 20 = 307.
  const list_width = scene === 'creator_home_feed' ? column - 8 : column
  const { circle_info, link_card, video } = post
  // Matters to the submitted line alone, which moves aside if the post can be unwilled or deleted.
  const isBesideControl = dataStore.can_unwill || (dataStore.can_delete && !props.hideDelete)

  // The mark is set for online posts whether or not `markRead` is on; `markRead` decides further
  // down if the colour reaches the text.
  const onPressCard = () => {
    if (dataStore.is_online_feed) setRead(true)
    actions.onPressCard()
  }
  // Only records the press. `pingParams` comes last, so the caller can override the fields above
  // it.
  const pingRichTextUrl = (rich_text_url: string) =>
    trackEvent(EVENT_NAMES.FEED_CLICK, {
      ...{ feed_id: feed.id, request_id: feed.request_id, position: idx, action: 'click' },
      ...{ area: FeedClickArea.content_url, rich_text_url },
      ...props.pingParams,
    })

  // The read colour wins over everything. An unread post has its own `text_color` in the light
  // theme and none in the dark one, where the text part falls back to its default.
  const colourOfCard = hasRead ? tokens['common-tertiary'] : isDark ? undefined : post.text_color
  // A function because its place varies: a video stands above the poll, pictures below it. The two
  // conditions exclude each other, so `videoRef` is handed to one media block at a time.
  const renderMedia = () => (
    <PostMedia
      ref={videoRef}
      feed={feed}
      post={post}
      list_width={Math.min(pictures, list_width)}
      video_width={props.fitVideoWidth ? list_width - 20 : list_width}
      isHidden={props.isHidden}
      imageStyle={aboveMedia}
      videoStyle={aboveMedia}
    />
  )
  // The order here is the order on screen. The promotion row needs `flow_enabled` and doesn't pass
  // `isPlain`, so `MyFeedInfo` shows its pill form here.
  return (
    <StorePostFrame
      {...{ dataStore, idx, showTopTen, style, place }}
      onPublishFinish={props.onPublishFinish}
      corner={<StorePostCorner dataStore={dataStore} actions={actions} isV6={isV6} hideDelete={props.hideDelete} />}
    >
      <Source data={circle_info} />
      <StorePostNote dataStore={dataStore} />
      {props.hideHeader ? null : scene === 'my_submitted_feed' ? (
        <SubmittedPostLine
          time={dataStore.headerStore.data.time_subtitle}
          views={props.showViews ? (feed.common?.action_bar?.views ?? 0) : undefined}
          style={isBesideControl && besideControl}
        />
      ) : (
        <StorePostHeader
          {...{ dataStore, actions, isV6, showTopTen, list_width, hideMjorCircle }}
          circleInfo={circle_info}
          linkCard={link_card}
          operateView={props.operateView}
          isWide={Boolean(props.operateView)}
        />
      )}
      <TopicList topics={post.global_topics} />
      <PostRating post={post} />
      <Body isV6={isV6}>
        {post.company_well_chosen_tag && props.canShowCompanyHandpickIcon ? (
          <Handpicked onShow={props.onCompanyHandpickTagShow} />
        ) : null}
        <TouchableWords
          card="PostCard"
          post={post}
          options={{ numberOfLines: props.numberOfLines, isV6, newRichText }}
          displayIcon={!props.hideTitleIcon}
          newRichText={newRichText}
          textColor={markRead ? colourOfCard : undefined}
          titleStyle={underTitle}
          onPress={onPressCard}
          onLongPress={actions.onLongPressCard}
          onPressUrl={pingRichTextUrl}
        />
        {video ? renderMedia() : null}
        <PostVote feed={feed} post={post} onPressCard={onPressCard} />
        {video ? null : renderMedia()}
        <HotBlock data={post.hot} />
      </Body>
      <FeedQuoteCard isV6={isV6} scene={scene} feed_data={feed} quote_card={post.quote_card} is_open_tag />
      {showsTags(scene) && (dataStore.tagStore?.show_tag || post.hot_posts_tag || post.label_tag) ? (
        <FeedTagRow
          dataStore={dataStore.tagStore}
          hot_posts_tag={post.hot_posts_tag}
          label_tag={post.label_tag}
          list_width={list_width}
          isV6={isV6}
        />
      ) : null}
      {dataStore.canShowComments ? (
        <CardComments data={dataStore.comments} onClickComment={actions.onClickCommentItem} wrapStyle={aboveComments} />
      ) : null}
      <ConcernReply data={post.concern_reply} cardWidth={list_width} />
      {dataStore.show_action_bar ? (
        <Bar
          showTopTen={showTopTen}
          isApart={!isV6}
          isV6={isV6}
          dataStore={dataStore.actionBarStore}
          feed={feed}
          onClickLike={actions.onClickLike}
          onClickComment={actions.onClickComment}
          onClickShare={actions.onClickShare}
        />
      ) : null}
      {post.flow_enabled ? (
        <MyFeedInfo feed={feed} post={post} pingParams={props.pingParams} style={lastInCard} />
      ) : null}
      {hideMjorCircle ? null : (
        <MajorCircleCard
          data={link_card}
          pingParams={{ content_type: 2, content_id: feed.id, tab }}
          style={lastInCard}
        />
      )}
    </StorePostFrame>
  )
})
