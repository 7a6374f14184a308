/*
 * Renders one post as a pressable card: a header, the words, a video or else a grid of pictures,
 * then the vote, the quote and the end row. The item from useCardItem supplies both the child
 * views and itemActions, whose handlers are passed down to them. Tracking leaves by two ways: a
 * rendered card builds its parameters with getPingParams, while pingFeedShow sits on the component
 * itself and works from its arguments alone. Both start from the same base fields, so a change to
 * those reaches the two of them.
 */
import { observer } from 'mobx-react-lite'
import { useImperativeHandle, useRef, useState } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'
import { usePageContext } from '@/core/page/PageContext'
import { pingback } from '@/core/tracking/pingback'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import { itemActions } from '@/page/content/feed/cards/frame/itemActions'
import { pingAd, topicField } from '@/page/content/feed/cards/frame/itemPings'
import { FeedHeaderCore } from '@/page/content/feed/cards/header/FeedHeaderCore'
import { PostEnd } from '@/page/content/feed/cards/post/PostEnd'
import { PostQuote } from '@/page/content/feed/cards/post/PostQuote'
import { PostVote } from '@/page/content/feed/cards/post/PostVote'
import { PostWords } from '@/page/content/feed/cards/post/PostWords'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { getImageActionBarData } from '@/page/post/actions/getImageActionBarData'
import { getDetailSchema, openFeedDetail } from '@/page/post/actions/openFeedDetail'
import { FeedImageGrid } from '@/page/post/blocks/media/FeedImageGrid'
import { cardInset } from '@/page/post/cardInset'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/post/FeedCard'
import { FeedUnwill } from '@/page/post/FeedUnwill'
import { EVENT_NAMES } from '@/page/post/hotListEvents'
import { FeedVideoPlayer } from '@/page/post/video/FeedVideoPlayer'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { FeedClickArea } from '@/page/record/feed/feedEvents'

interface Props extends FeedCardProps {
  /** 0 is not given. */
  numberOfLines?: number
  /** Of the video and the pictures. */
  contentWidth?: number
}

const { Card } = makeParts(tokens => ({
  Card: touchable({ padding: cardInset, paddingBottom: 4, backgroundColor: tokens['bg-card'] }),
}))

const events = {
  click: EVENT_NAMES.FEED_HOTPOST_LIST_CLICK,
  like: EVENT_NAMES.FEED_HOTPOST_LIST_LIKE,
  comment: EVENT_NAMES.FEED_HOTPOST_LIST_COMMENT,
  share: EVENT_NAMES.FEED_HOTPOST_LIST_SHARE,
}
const underHeader = { marginTop: 10 }
const aboveMedia = { marginTop: 9 }

/**
 * Callers spread extraFeedInfo after these fields, so a tab given there replaces 'profession': {
 * tab: 'x' } ends up as tab 'x'. The default {} keeps the destructuring from throwing when
 * extraFeedInfo is undefined.
 */
const pingFields = ({ id }: FeedItem, position: number, { pageName: fr }: ExtraFeedInfo = {}) => ({
  ...{ id, tab: 'profession', content_type: 'feed', fr, position },
})

const PostCard = observer(function ProfessionFeedCard(props: Props) {
  // 327 stands in for an undefined contentWidth, not for 0. The video, the picture grid and the
  // quote take the same value, so they line up.
  const { ref, feedData, position, extraFeedInfo, numberOfLines, contentWidth = 327 } = props
  const context = usePageContext()
  const video = useRef<InlineVideoHandle>(null)
  const feed = useCardItem(feedData)
  const { category: fr_category, tab: fr_tab } = extraFeedInfo ?? {}
  // Shared by the schema below and by the opening of the detail page, so that both carry the same
  // origin of the visit.
  const query = { fr_category, fr_tab, src_biz_scene: getSrcBizScene(context) }
  // The initializer runs on the first render and its result is kept. A later change of feedData or
  // query does not reach this schema, which goes to the action bar of the pictures; a press on the
  // card builds its parameters anew.
  const [detailSchema] = useState(() => getDetailSchema({ context, feedData, queryParams: query }))

  const { style1: post, config } = feed
  // extraFeedInfo comes last and wins over the base fields and the topic field wherever the keys
  // are the same.
  const getPingParams = () => ({
    ...pingFields(feed, position, extraFeedInfo),
    ...topicField(post?.topics),
    ...extraFeedInfo,
  })
  // Built again on each render, so the handlers and pingParams belong to the feed and position of
  // that render.
  const actions = itemActions({
    ...{ context, feed, position, extraFeedInfo, events },
    pingParams: getPingParams(),
    withoutItemPings: true,
    open: keyboard => {
      // A false keyboard turns into undefined, so the parameter holds either a truthy value or
      // nothing.
      const queryParams = { ...query, comment_if_need: keyboard || undefined }
      openFeedDetail({ context, feedData: feed, queryParams })
    },
  })
  // The card, its words and the vote get this one wrapped handler, so a tap on any of the three
  // goes through the same guard.
  const pressCard = useTapOnce(actions.onPressCard)
  // Without a dependency list the handle is replaced after each render, which keeps getPingParams
  // on current values. getVideoRef reads the ref when it is called and gives null while no video
  // player is mounted, as in a post with pictures.
  useImperativeHandle(ref, () => ({ getVideoRef: () => video.current, getPingParams }))
  // Has to stay below the last hook: React needs the same hooks in the same order on each render,
  // and a post that appears later would otherwise change their number.
  if (!post) return null

  // For presses on the header, the video and the pictures, which do not run pressCard from here.
  // It reports the click twice, once as an item click in the text area and once to the ad
  // tracking.
  const pingCardClick = () => {
    actions.pingClick(FeedClickArea.text)
    pingAd(feed, AdTrackEvent.click)
  }
  // Only the number 1 counts as own. With no config the post is taken for somebody else's, so the
  // header offers the unwill control instead of the delete button; the two never show together.
  const isOwn = config?.can_delete === 1
  return (
    <Card activeOpacity={1} accessibilityRole="none" onPress={pressCard}>
      <FeedHeaderCore
        styleData={post}
        unwills_data={FeedUnwill.getUnwillsData(feed)}
        showUnwill={!isOwn}
        showDelBtn={isOwn}
        onClickHeader={pingCardClick}
        onDelCard={actions.onDelete}
        onClickUnwillItem={actions.onClickUnwillItem}
      />
      <PostWords
        card="ProfessionFeedCard"
        post={post}
        options={{ numberOfLines }}
        displayIcon={Boolean(post.is_job_qa)}
        titleStyle={underHeader}
        textStyle={underHeader}
        onPress={pressCard}
        onPressUrl={actions.onPressRichTextUrl}
      />
      {post.video ? (
        <FeedVideoPlayer
          ref={video}
          supportPlayVideo
          videoData={post.video}
          playerWidth={contentWidth}
          fid={feed.id === undefined ? undefined : Number(feed.id)}
          feedData={feed}
          onVideoClick={pingCardClick}
          style={aboveMedia}
        />
      ) : (
        <FeedImageGrid
          images={post.imgs}
          list_width={contentWidth}
          feed_data={feed}
          getActionBarData={() => getImageActionBarData(feed, detailSchema)}
          onPress={pingCardClick}
          imageStyle={aboveMedia}
        />
      )}
      <PostVote feed={feed} post={post} onPressCard={pressCard} />
      <PostQuote isV6 feed={feed} post={post} listWidth={contentWidth} scene={fr_tab} />
      <PostEnd feed={feed} actions={actions} />
    </Card>
  )
})

/** A post that the members of a profession talk about. */
export const ProfessionFeedCard = Object.assign(PostCard, {
  // Needs no mounted card. Missing style1 or action_bar fall back to {}, so the counts and topics
  // are then undefined instead of throwing.
  pingFeedShow(feed: FeedItem, position: number, extraFeedInfo: ExtraFeedInfo = {}) {
    const { topics, header } = feed.style1 ?? {}
    const { like_cnt: like, share_cnt: share, comment_cnt: comment } = feed.common?.action_bar ?? {}
    // Here the topic field is spread last and wins over extraFeedInfo, unlike in getPingParams.
    // With no topics the && yields undefined or 0, and spreading either adds no key.
    trackEvent(EVENT_NAMES.FEED_HOTPOST_LIST_FEEDSHOW, {
      ...pingFields(feed, position, extraFeedInfo),
      ...{ like, share, comment },
      ...extraFeedInfo,
      ...(topics?.length && topicField(topics)),
    })
    pingback({
      exposure_channel: extraFeedInfo.pageName ?? '',
      u2: header?.avatar_card?.avatar?.author_uid,
      feed_id: feed.id,
      tab: extraFeedInfo.tab,
      request_id: feed.request_id,
      position,
      action: 'show',
    })
    pingAd(feed, AdTrackEvent.show)
  },
})
