/*
 * Lays out a post from its card store, with three configs deciding which optional pieces show and
 * how tightly they stand. useStorePost supplies the feed, the post block, the actions and the
 * video ref; the indent and the width of the column are then derived from the flags and handed to
 * the pieces. The frame places the result as a plain card or a hot list row, and leaves the corner
 * control out of the latter. The lookup of a job's target is exported as well and serves the job
 * link here.
 */
import { observer } from 'mobx-react-lite'
import { makeParts } from '@/components/parts/makeParts'
import { part, text, view } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { ConcernReply } from '@/page/content/feed/cards/pieces/ConcernReply'
import { ProfileTagFeedCard } from '@/page/content/feed/cards/pieces/ProfileTagFeedCard'
import { addFriendView } from '@/page/content/feed/cards/post/addFriendView'
import type { JobFeedConfig, NetworkFeedCardConfig } from '@/page/content/feed/cards/post/cardExperiments'
import { columnWidth } from '@/page/content/feed/cards/post/columnWidth'
import { PostQuote } from '@/page/content/feed/cards/post/PostQuote'
import { PostVote } from '@/page/content/feed/cards/post/PostVote'
import { StorePostBody } from '@/page/content/feed/cards/post/StorePostBody'
import { StorePostCorner } from '@/page/content/feed/cards/post/StorePostCorner'
import { besideHotContent, StorePostFrame, type StorePostProps } from '@/page/content/feed/cards/post/StorePostFrame'
import { StorePostHeader } from '@/page/content/feed/cards/post/StorePostHeader'
import { StorePostNote } from '@/page/content/feed/cards/post/StorePostNote'
import { StorePostTags } from '@/page/content/feed/cards/post/StorePostTags'
import { useStorePost } from '@/page/content/feed/cards/post/useStorePost'
import {
  FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6,
  FRIEND_FEED_CARD_AVATAR_WIDTH_V6,
} from '@/page/content/feed/cards/social/friendFeed'
import { FeedActionBar } from '@/page/post/bar/like/FeedActionBar'
import { QuickCommentRow } from '@/page/post/blocks/media/QuickCommentRow'
import { TopicList } from '@/page/post/blocks/media/TopicList'
import { CardComments } from '@/page/post/blocks/text/CardComments'
import { JobDetailLink } from '@/page/post/blocks/text/JobDetailLink'
import { isJobPost } from '@/page/post/blocks/text/postRules'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

/**
 * Both layouts take these props. SocialPostCardBasic uses them as they are, while SocialPostCard
 * adds the three configs that the view below requires.
 */
export interface SocialPostProps extends StorePostProps {
  /** The options of the action bar stand at its edges. */
  isAlign?: boolean
  /** The list shows the topics of its posts. */
  showTopics?: boolean
  /**
   * Makes the quote report 'friend_feed_list' as its from; left out, it is 'main_feed_list'.
   */
  isFromFriendFeed?: boolean
}

interface Props extends SocialPostProps {
  /**
   * Used in three places: showJobDetailLink allows the link under a job post, showJobCard goes to
   * the quote, and the whole config goes into the options of the words.
   */
  jobFeedConfig: JobFeedConfig
  /**
   * One flag of it, adjustLineStyle, changes several measures together; the others switch single
   * pieces of the header and the time at the bottom.
   */
  networkFeedCardConfig: NetworkFeedCardConfig
  /**
   * Passed to addFriendView, which makes the header's operateView from the button in the header
   * store.
   */
  addFriendPostConfig: { showNewStyle: boolean }
}

/**
 * The column's margin is a function of the indent prop, since it depends on two flags and cannot
 * be a fixed style. End takes the place of the action bar when the store hides it, so the card
 * keeps 12 of room at its foot.
 */
const { Column, Time, Bar, End } = makeParts(tokens => ({
  Column: view({}, { indent: (marginLeft: number) => ({ marginLeft }) }),
  Time: text({ marginTop: 8, fontSize: 12, lineHeight: 16, color: tokens['common-tertiary'] }),
  Bar: part(
    FeedActionBar,
    { marginTop: -6, marginLeft: -23, marginRight: -8 },
    { isTight: { marginTop: -4, marginBottom: 2 } },
  ),
  End: view({ width: '100%', height: 12 }),
}))

const aside = 12
const place = { marginTop: 16, paddingHorizontal: aside }
const aboveComments = { marginTop: 12 }
/**
 * Given after the spread of post.tag_card, so this style wins over one in the data. A missing
 * tag_card spreads to nothing.
 */
const tagCard = { marginTop: 12, padding: 0 }

/** A post among what friends do, in the layout that it is given. */
export const SocialPostCardView = observer(function SocialPostCardView(props: Props) {
  const { dataStore, idx, scene = '', isV6, showTopTen, rePublishFeed, onPublishFinish, style } = props
  const { jobFeedConfig, addFriendPostConfig, networkFeedCardConfig } = props
  // Renamed to isTight, the flag takes 6 off the indent, sets the avatar's width to 32, and
  // tightens the words and the action bar. These belong together: changing one alone shifts the
  // text against the header.
  const { adjustLineStyle: isTight, showBottomTime, showLine3, showVipBadge } = networkFeedCardConfig
  const { context, feed, post, actions, videoRef } = useStorePost(props)
  // The time needs both a time_subtitle and showBottomTime; either one missing leaves it out.
  const { button, time_subtitle } = dataStore.headerStore.data

  // The column starts after the avatar, plus its right margin with isV6, less 6 when tight. The
  // header below is fixed to isV6, so the isV6 prop moves this column but does not change which
  // header is drawn.
  const indent =
    FRIEND_FEED_CARD_AVATAR_WIDTH_V6 + (isV6 ? FRIEND_FEED_CARD_AVATAR_MARGIN_RIGHT_V6 : 0) - (isTight ? 6 : 0)
  // The same indent that moves the column is taken off its width. An indent of 50, for example,
  // makes beside 2 * 12 + 50 = 74 in a plain card and 60 + 50 = 110 in a hot list.
  const list_width = columnWidth({ beside: (showTopTen ? besideHotContent : 2 * aside) + indent, showTopTen, scene })

  // Looks the target up at the press, not during the render.
  const onPressJobDetailLink = () => openSchemaThrottle(context, getJobDetailTargetInfo(feed).target)
  return (
    <StorePostFrame
      {...{ dataStore, idx, showTopTen, rePublishFeed, onPublishFinish, style, place }}
      corner={
        <StorePostCorner dataStore={dataStore} actions={actions} control={props.isInUnwillAb ? 'button' : 'panel'} />
      }
    >
      <StorePostNote dataStore={dataStore} />
      <StorePostHeader
        isV6
        {...{ dataStore, actions, showTopTen, list_width, showLine3, showVipBadge }}
        avatarWidth={isTight ? 32 : FRIEND_FEED_CARD_AVATAR_WIDTH_V6}
        operateView={addFriendView(button, addFriendPostConfig.showNewStyle)}
        adjustLineStyle={isTight}
      />
      <Column indent={indent}>
        <TopicList topics={post.global_topics} />
        <StorePostBody
          card="SocialPostCard"
          options={{ numberOfLines: props.numberOfLines, showTopics: props.showTopics, jobFeedConfig }}
          {...{ feed, post, actions, videoRef, list_width, isHidden: props.isHidden, isV6, isTight }}
        />
        <PostVote feed={feed} post={post} onPressCard={actions.onPressCard} />
        <ProfileTagFeedCard {...post.tag_card} style={tagCard} />
        {isJobPost(post) && jobFeedConfig.showJobDetailLink ? <JobDetailLink onPress={onPressJobDetailLink} /> : null}
        <PostQuote
          feed={feed}
          post={post}
          listWidth={isV6 ? list_width - 16 : list_width}
          scene={scene}
          from={props.isFromFriendFeed ? 'friend_feed_list' : 'main_feed_list'}
          isV6={isV6}
          showJobCard={jobFeedConfig.showJobCard}
        />
        <StorePostTags dataStore={dataStore} scene={scene} list_width={list_width} />
        <QuickCommentRow
          data={dataStore.canShowQuickComments ? dataStore.quickComments : undefined}
          sent={dataStore.sendMap}
          onSend={actions.sendQuickComment}
        />
        <ConcernReply data={post.concern_reply} cardWidth={list_width} />
        {time_subtitle && showBottomTime ? <Time>{time_subtitle}</Time> : null}
        {dataStore.canShowComments ? (
          <CardComments
            data={dataStore.comments}
            onClickComment={actions.onClickCommentItem}
            wrapStyle={aboveComments}
          />
        ) : null}
        {dataStore.show_action_bar ? (
          <Bar
            isTight={isTight}
            isV6={isV6}
            isAlign={props.isAlign}
            dataStore={dataStore.actionBarStore}
            feed={feed}
            onClickLike={actions.onClickLike}
            onClickComment={actions.onClickComment}
            onClickShare={actions.onClickShare}
          />
        ) : (
          <End />
        )}
      </Column>
    </StorePostFrame>
  )
})

/** The job that a post offers. */
export function getJobDetailTargetInfo(feed: FeedItem) {
  // The {} covers a feed without a post block, so that both cards are then undefined and the
  // destructuring does not throw.
  const { quote_card, job_card } = getPostBlock(feed) ?? {}
  // The quote card goes first and the job card is asked next. Because of ||, an empty target on
  // the quote card falls through to the job card just as a missing one does, and target is a
  // string even if neither has one.
  return { target: quote_card?.card?.target || job_card?.target || '', id: feed.id }
}
