/*
 * Draws an anonymous post out of a feed item and records what is done with it. Each draw gathers
 * one set of record fields, which the like, share, comment and click records then have in common.
 * The show record is made without a drawn card, from the same two helpers, so both sides name the
 * post and its place alike. If the item's config sends the whole card elsewhere, the finished card
 * is wrapped in one link that takes the taps.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useCallback, useImperativeHandle, useRef } from 'react'
import { View } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { usePageContext } from '@/core/page/PageContext'
import type { Theme } from '@/core/theme/Theme'
import { trackEvent } from '@/core/tracking/trackEvent'
import { AdTrackEvent } from '@/page/ad/handleAdPing'
import { drawnForNews } from '@/page/content/feed/cards/frame/drawnForNews'
import { pingAd } from '@/page/content/feed/cards/frame/itemPings'
import { useCardItem } from '@/page/content/feed/cards/post/useCardItem'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { GossipCardView } from '@/page/content/gossip/card/GossipCardView'
import { getDetailSchema, openFeedDetail } from '@/page/post/actions/openFeedDetail'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/post/FeedCard'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { EVENT_NAMES, FeedClickArea } from '@/page/record/feed/feedEvents'
import type { Gossip } from '@/page/record/gossip/Gossip'

interface Props extends FeedCardProps {
  contentWidth?: number
  showTime?: boolean
  disableLongPress?: boolean
  showUnwill?: boolean
  renderHeaderRightIcon?: () => ReactNode
  semanticTheme?: Theme
}

const { Jump } = makeParts(() => ({ Jump: touchable({}) }))

/** Of the whole card, which leads elsewhere. */
const globalJump = 16

/**
 * The feed_id is that of the post, not of the item around it: item gossip_51310 is recorded as
 * 51310.
 */
const pingFields = ({ request_id, is_cache, src_content_id }: FeedItem, { id: feed_id }: Gossip, position: number) => ({
  feed_id,
  feed_type: 'gossip',
  ftype: 'gossip',
  position,
  request_id,
  is_cache,
  src_content_id,
})

/** Where the post belongs. A list cannot say otherwise. */
const placeOf = ({ topics, global_topics, circle_info }: Gossip) => ({
  ...(topics?.[0] && { topic_id: topics[0].id }),
  ...(global_topics?.[0] && { global_topic_id: global_topics[0].id }),
  ...(circle_info?.title && { circle_id: circle_info.tag_id }),
})

const PostCard = observer(function AnonymousPostCard(props: Props) {
  const { ref, feedData, position, extraFeedInfo, showUnwill = true, ...look } = props
  const context = usePageContext()
  const { style44: gossip, config } = useCardItem(feedData)
  const { category: fr_category, tab: fr_tab } = extraFeedInfo ?? {}
  // The pictures keep it, and are not drawn again for a like.
  const getActionBarData = useCallback(() => {
    const route = getDetailSchema({ context, feedData, queryParams: { fr_category, fr_tab } })
    // Taken from the item at the time of the call, so the post itself need not be a dependency
    // that renews the callback.
    return getImageActionBarData(feedData.style44 ?? {}, route)
  }, [context, feedData, fr_category, fr_tab])
  const video = useRef<InlineVideoHandle>(null)
  // The handle looks into the ref when it is asked, so one handle does for the life of the card,
  // also if the video mounts later.
  useImperativeHandle(ref, () => ({ getVideoRef: () => video.current }), [])
  // Has to stay below the hooks: React needs the same hooks in each draw, with or without a post.
  if (!gossip) return null

  // Later parts win. With topic_id 8 from the list and a first topic 4 on the post, 4 is recorded;
  // a post without topics leaves the 8. That works because placeOf leaves out a missing key, where
  // an undefined value would wipe out the list's.
  const fields = { ...pingFields(feedData, gossip, position), ...extraFeedInfo, ...placeOf(gossip) }
  const openDetail = (more?: object) =>
    openFeedDetail({ context, feedData, queryParams: { fr_category, fr_tab, ...more } })
  const comment = () => {
    trackEvent(EVENT_NAMES.FEED_COMMENT, fields)
    openDetail({ keyboard: 1 })
  }

  const card = (
    <GossipCardView
      {...look}
      gossip={gossip}
      videoRef={video}
      showUnwill={showUnwill}
      pingParams={fields}
      clickEventName={EVENT_NAMES.FEED_CLICK}
      GossipClickArea={FeedClickArea}
      pingAd={event => pingAd(feedData, event)}
      getActionBarData={getActionBarData}
      openDetailPage={openDetail}
      pressComment={comment}
      pressLikePing={liked => trackEvent(EVENT_NAMES.FEED_LIKE, { ...fields, action: liked ? 'like' : 'unlike' })}
      pressSharePing={() => trackEvent(EVENT_NAMES.FEED_SPREAD, fields)}
    />
  )
  // Both are needed: global_jump without a target draws the ordinary card.
  if (!config?.global_jump || !config.target) return card

  const jump = () => {
    trackEvent(EVENT_NAMES.FEED_CLICK, { ...fields, area: globalJump })
    openSchemaThrottle(context, config.target)
  }
  // The inner view lets touches through, so the link gets them and not the buttons of the card. A
  // second press within 500 ms is held back.
  return (
    <Jump activeOpacity={0.9} pressThrottle={500} accessibilityRole="link" onPress={jump}>
      <View pointerEvents="none">{card}</View>
    </Jump>
  )
})

/** An anonymous post among real-name posts. */
export const GossipFeedCard = Object.assign(drawnForNews(PostCard), {
  displayName: 'GossipFeedCard',

  // Called on the component itself, so it has the item alone to go by and uses no hooks. An item
  // without a post records nothing, not even for an ad. The order of the spreads is that of the
  // drawn card, so the post's own topic wins here too.
  pingFeedShow(feed: FeedItem, position: number, extraFeedInfo: ExtraFeedInfo = {}) {
    const { style44: gossip } = feed
    if (!gossip) return
    const { is_from_push, likes: like, spreads: share, cmts: comment } = gossip
    pingAd(feed, AdTrackEvent.show)
    trackEvent(EVENT_NAMES.FEED_REFRESH_SHOW, {
      ...pingFields(feed, gossip, position),
      is_from_push,
      like,
      share,
      comment,
      ...extraFeedInfo,
      ...placeOf(gossip),
    })
  },
})
