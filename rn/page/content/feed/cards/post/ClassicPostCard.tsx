/*
 * Lays out a whole post from its FeedItem: publishing state, author, words, media, vote, quote,
 * tags and action bar, in that order from top to bottom. The handlers are made once per render and
 * handed down, so that taps on the parts report an area through onClickArea, while taps on the
 * card's words or vote open the post. isWhole switches between the card in a list and the post on
 * its own page, and showTopTen adds the rank on the left and the hot details on the right. The
 * action bar sits in an observer of its own, which reads the post's shared record.
 */
import { observer } from 'mobx-react-lite'
import type { ComponentProps, ReactNode } from 'react'
import { Dimensions, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { isIOS } from '@/core/device/isIOS'
import { TapListener } from '@/core/exposure/TapListener'
import { showActionSheet } from '@/core/message/showActionSheet'
import { usePageContext } from '@/core/page/PageContext'
import { watchRecord } from '@/core/store/sharedRecord'
import { useTapOnce } from '@/core/util/useTapOnce'
import { compareVersion } from '@/core/version/compareVersion'
import { CircleSourceLine } from '@/page/content/feed/cards/post/CircleSourceLine'
import { type ClassicHeaderSettings, ClassicPostHeader } from '@/page/content/feed/cards/post/ClassicPostHeader'
import { PostQuote } from '@/page/content/feed/cards/post/PostQuote'
import { PostRating } from '@/page/content/feed/cards/post/PostRating'
import { PostTags } from '@/page/content/feed/cards/post/PostTags'
import { PostVote, type VoteSupplementProps } from '@/page/content/feed/cards/post/PostVote'
import { besideHotContent } from '@/page/content/feed/cards/post/StorePostFrame'
import { TouchableWords } from '@/page/content/feed/cards/post/TouchableWords'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { deleteFeed } from '@/page/post/actions/deleteFeed'
import { getImageActionBarData } from '@/page/post/actions/getImageActionBarData'
import { checkOnline } from '@/page/post/actions/isOnline'
import { longPressEntries } from '@/page/post/actions/longPressEntries'
import { clickCard } from '@/page/post/actions/openFeed'
import { FeedActionBarClassic } from '@/page/post/bar/like/FeedActionBarClassic'
import { HotBlock } from '@/page/post/blocks/media/HotBlock'
import { PostMedia } from '@/page/post/blocks/media/PostMedia'
import { TopicList } from '@/page/post/blocks/media/TopicList'
import { ViewCountRow } from '@/page/post/blocks/text/ViewCountRow'
import { HotListItem } from '@/page/post/HotListItem'
import { Rank } from '@/page/post/Rank'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { FeedClickArea } from '@/page/record/feed/feedEvents'
import { SCENE_MY_LIKE_AND_CMT } from '@/page/record/feed/feedScenes'
import { TopTenContentStyles } from '@/styles/fragment/TopTenContentStyles'

/**
 * Taken from the bar's own props, so a change of these signatures there shows up here as a type
 * error.
 */
type BarSettings = Pick<ComponentProps<typeof FeedActionBarClassic>, 'commentFunc' | 'shareFunc'>

/**
 * The header settings pass through to ClassicPostHeader; isV6 and showTopTen also reach the action
 * bar.
 */
interface Props extends ClassicHeaderSettings, BarSettings {
  /**
   * The card draws from its style1 block, and without that block it renders nothing.
   */
  data: FeedItem
  /** The card's place in its list. */
  idx?: number
  /**
   * Goes to the quote, and decides with the app version whether the bar gets disableShareData:
   * that needs SCENE_MY_LIKE_AND_CMT on iOS with a version below 5.3.0.
   */
  scene?: string
  /** The post stands alone on its page: all of it is shown, and a tap on it leads nowhere. */
  isWhole?: boolean
  /** 0 is not given. */
  numberOfLines?: number
  /** Three pictures at most. */
  isHidden?: boolean
  /** Closes the page after the post was deleted. */
  delete_auto_close?: boolean
  /** Stands beside the author, in the place of the link that the post brings. */
  authorControl?: ReactNode
  /** Gets the part of the card that was tapped, before anything is done. */
  onClickArea?: (area: number, more?: object) => void
  /** Says more about a vote, in a comment. */
  voteSupplement?: VoteSupplementProps
  style?: StyleProp<ViewStyle>
}

/**
 * Place is the column for the rank, and in a hot list the bar moves 18 to the left, back into that
 * column. The horizontal padding of Card is 16 on both sides, which the list_width below has to
 * match.
 */
const { Card, Place, Source, Bar } = makeParts(tokens => ({
  Card: view({ flexDirection: 'row', padding: 16, paddingBottom: 4, backgroundColor: tokens['bg-card'] }),
  Place: view({ width: 28 }),
  Source: part(CircleSourceLine, { marginTop: 10 }),
  Bar: part(FeedActionBarClassic, {}, { showTopTen: { marginLeft: -18 } }),
}))

const { Container } = TopTenContentStyles
/**
 * Lets the content take the width that the rank leaves in the row.
 */
const besidePlace = { flex: 1 }
const topics = { marginTop: 12 }
const underHeader = { marginTop: 10 }
const aboveMedia = { marginTop: 13 }
const underPost = { marginTop: 10, marginLeft: 0 }
const hotInfo = { top: 26, right: 20 }

/**
 * Looked for inside publish_tip. Only a tip that contains this path makes the status view receive
 * applyShown.
 */
const applyPage = 'content/theme/apply_hot_feed'
const applyShown = ['vornkelto://pingv2?event=feed_hotlist_apply_show']

/** A post without a card store, which keeps the state of its action bar itself. */
export const ClassicPostCard = observer(function ClassicPostCard(props: Props) {
  // The default of isHidden reads isWhole, so isWhole must be unpacked before it. A card in a list
  // thus limits its pictures and a whole post does not, unless the caller says otherwise. An idx
  // of -1 means that no place in a list was given.
  const {
    data,
    idx = -1,
    scene,
    isWhole = false,
    isHidden = !isWhole,
    showTopTen,
    delete_auto_close,
    onClickArea,
  } = props
  const context = usePageContext()
  // Everything below reads this feed and not data, so that the parts and handlers of the card work
  // on the same item.
  const feed = useCardItem(data)
  const { style1: post, config } = feed
  // Used for the words and the vote only while the post is not whole. If checkOnline fails, the
  // tap opens nothing.
  const onPressCard = useTapOnce(() => {
    if (checkOnline(feed)) clickCard({ context, feed, position: idx })
  })
  // Must stay below the hooks above: returning earlier would change the number of hooks between
  // renders once the block appears.
  if (!post) return null

  // Gives undefined instead of an empty function when nobody listens, so the parts below receive
  // no handler at all. With a listener, clickOn(FeedClickArea.header) makes a function that
  // reports that area when called.
  const clickOn = (area: number) => onClickArea && (() => onClickArea(area))
  // The width left for media, quote and tags. 32 is the card's padding of 16 on each side, so a
  // window of 375 leaves 343; a hot list subtracts besideHotContent instead. The window is read
  // during render, so a new size counts from the next render on.
  const list_width = Dimensions.get('window').width - (showTopTen ? besideHotContent : 32)
  // Shared by the delete button in the header, which passes no arguments, so the post and the
  // closing of the page are bound here.
  const comfirmDelete = () => deleteFeed({ context, feedData: feed, delete_auto_close })
  // The entries are built at the moment of the press, so they follow the feed and post of the
  // latest render.
  const onLongPressCard = () => {
    const entries = longPressEntries({ context, feedData: feed, copyText: post.copy_text, delete_auto_close })
    const texts = entries.map(({ text }) => text)
    // The sheet gets only the texts and answers with an index, so texts and entries must keep the
    // same order. An index without an entry runs nothing.
    showActionSheet(context.react_id, texts, index => entries[index]?.run())
  }
  // The publishing state shows only while local_task_target is set, and its error text falls back
  // to the second field when the first is empty. In PostVote, onPressCard comes after the spread
  // voteSupplement and so overrides a field of that name. A whole post lifts the vote's limit to
  // infinity and shows the action bar even if show_action_bar is not set.
  return (
    <Card style={props.style}>
      {showTopTen ? (
        <Place>
          <Rank position={idx} />
        </Place>
      ) : null}
      <Container style={besidePlace}>
        {feed.local_task_target ? (
          <PublishStatusView
            local_task_status={feed.local_task_status}
            publish_error_msg={feed.publish_error_msg || feed.lcoal_task_error_str_key}
            publish_tip={feed.publish_tip}
            publish_progress={feed.publish_progress}
            id={feed.id}
            hash={feed.hash}
            publish_tip_show_pings={feed.publish_tip?.includes(applyPage) ? applyShown : undefined}
          />
        ) : null}
        <ClassicPostHeader
          feed={feed}
          header={post.header}
          control={props.authorControl}
          onPress={clickOn(FeedClickArea.header)}
          onPressUnwill={clickOn(FeedClickArea.unwill)}
          onDelete={comfirmDelete}
          isV6={props.isV6}
          limitUserInfoWidth={props.limitUserInfoWidth}
          is_show_time={props.is_show_time}
          is_show_label={props.is_show_label}
          show_delete={props.show_delete}
          showTopTen={showTopTen}
        />
        <TopicList topics={post.global_topics} style={topics} />
        <PostRating post={post} />
        <TouchableWords
          card="ClassicPostCard"
          post={post}
          isWhole={isWhole}
          options={{ numberOfLines: props.numberOfLines }}
          titleStyle={underHeader}
          textStyle={underHeader}
          onPress={isWhole ? clickOn(FeedClickArea.text) : onPressCard}
          onLongPress={onLongPressCard}
          onPressUrl={onClickArea && (rich_text_url => onClickArea(FeedClickArea.content_url, { rich_text_url }))}
        />
        <TapListener onTap={clickOn(post.video ? FeedClickArea.video : FeedClickArea.img)}>
          <PostMedia
            feed={feed}
            post={post}
            list_width={list_width}
            isHidden={isHidden}
            getActionBarData={isWhole ? () => getImageActionBarData(feed) : undefined}
            imageStyle={aboveMedia}
            videoStyle={aboveMedia}
          />
        </TapListener>
        <HotBlock data={post.hot} />
        <PostVote
          feed={feed}
          post={post}
          limit={isWhole ? Number.POSITIVE_INFINITY : undefined}
          {...props.voteSupplement}
          onPressCard={isWhole ? undefined : onPressCard}
        />
        <PostQuote
          isV6
          feed={feed}
          post={post}
          listWidth={list_width}
          scene={scene}
          pingClick={clickOn(FeedClickArea.quote_card)}
        />
        <PostTags post={post} list_width={list_width} onClickArea={onClickArea} />
        <Source data={post.circle_info} />
        <ViewCountRow count={feed.common?.action_bar?.view_cnt} viewStyle={underPost} />
        {isWhole || config?.show_action_bar ? (
          <WatchingBar
            feed={feed}
            idx={idx}
            isV6={props.isV6}
            showTopTen={showTopTen}
            commentFunc={props.commentFunc}
            shareFunc={props.shareFunc}
            disableShareData={scene === SCENE_MY_LIKE_AND_CMT && isOlderIPhone(context.auth_info.version)}
          />
        ) : null}
      </Container>
      {showTopTen ? (
        <HotListItem
          data={{ hot_info: feed.common?.hot_info, hot_type_card: post.hot_type_card }}
          idx={idx}
          style={hotInfo}
        />
      ) : null}
    </Card>
  )
})

/** These share from that list through the host's own sheet. */
const isOlderIPhone = (version?: string) => isIOS() && compareVersion(version, '5.3.0') < 0

/** Follows what other pages do to the post. */
const WatchingBar = observer(({ feed, ...bar }: Omit<ComponentProps<typeof Bar>, 'data'>) => (
  <Bar {...bar} feed={feed} data={watchRecord(feed).common} />
))
