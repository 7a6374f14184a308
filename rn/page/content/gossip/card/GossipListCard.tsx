/*
 * Fits GossipCardView into a feed by adding what the list knows: where taps lead, which fields the
 * records carry and how the list can reach the card. Taps come back from the card through
 * callbacks; those that open the post end in openDetailPage, which chooses between the scoring
 * page and the ordinary one. Click records use fields fixed when the card was mounted, while the
 * show record is built anew when the holder of the ref calls onShowPing.
 */
import { type ComponentProps, useImperativeHandle, useRef, useState } from 'react'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema, logV2 } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { GossipCardView } from '@/page/content/gossip/card/GossipCardView'
import { programmeParts } from '@/page/content/gossip/intern/programmeParts'
import { openProgramme, programmeFields, recordProgrammeShow } from '@/page/content/gossip/intern/programmeTaps'
import { openGossipDetailV2, openScoringGossipDetail } from '@/page/content/gossip/open/openGossipDetail'
import type { ExtraFeedInfo, FeedCardProps } from '@/page/post/FeedCard'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { GOSSIP_CLICK, GossipClickArea } from '@/page/record/gossip/gossipEvents'
import { isBurnAfterReadGossip } from '@/page/record/gossip/isBurnAfterReadGossip'

/** What the list tells of itself. All of it goes into the records of the card. */
interface ListInfo extends ExtraFeedInfo {
  /**
   * Replaces the circle_id read from the post, because extraFeedInfo is spread last into the
   * records. The scoring page receives it as webcid.
   */
  circle_id?: number | string
  /** Comes with each tap, like and share besides the usual records. */
  post_click_event_name?: string
}

type Look = Pick<ComponentProps<typeof GossipCardView>, 'showTopics' | 'showCircleInfo' | 'renderHeaderRightIcon'>

interface Props extends Omit<FeedCardProps, 'position'>, Look {
  /**
   * When it is missing, click records are built with -1 and the show record with undefined.
   */
  position?: number
  extraFeedInfo?: ListInfo
  /** The order of the comments on the post's page. */
  orderbyMode?: number
  markRead?: boolean
  /** For posts of interns that companies see: how far they have come, and the way there for others. */
  showRightIcon?: boolean
  /**
   * Like the other properties that GossipListCard does not take out by name, it reaches
   * programmeParts through ofInterns, and only for a post with special_post_info.
   */
  exposurehide?: boolean
  onBigCompanyExposureRecommendPress?: (gossip: Gossip) => void
}

/** Without a block around it, the item is the post itself. */
const postOf = (item: FeedItem) => item as Gossip

/**
 * Shared by the click and show records, so both use the same field names. Of several topics only
 * the first is sent: ids 7 and 9 give 7. Without a poll vote_id is an empty string, whereas the
 * other absent values stay undefined.
 */
const pingFields = (gossip: Gossip, position: number | undefined, info?: ListInfo) => {
  const { id, request_id, vote, topics, global_topics, circle_info, scoring_subject } = gossip
  const { slogan_type, type, cid, webcid } = (gossip.tag ?? {}) as Record<string, unknown>
  return {
    position,
    requestId: request_id,
    gid: id,
    page_belong: info?.tab,
    topics: topics?.[0]?.id,
    global_topic_id: global_topics?.[0]?.id,
    vote_id: vote?.id ?? '',
    circle_id: circle_info?.tag_id,
    tag_slogan_type: slogan_type,
    tag_type: type,
    tag_cid: cid,
    tag_webcid: webcid,
    rate_theme_gid: scoring_subject ? id : undefined,
  }
}

/** An anonymous post in a list of its kind. */
export function GossipListCard({
  ref,
  feedData,
  position,
  extraFeedInfo,
  orderbyMode,
  markRead = true,
  showTopics,
  showCircleInfo,
  renderHeaderRightIcon,
  ...ofInterns
}: Props) {
  const context = usePageContext()
  const gossip = postOf(feedData)
  const { id: gid, egid, gossip_category, request_id, ping } = gossip
  // As the card was when it came into the list.
  const [pingParam] = useState(() => ({ ...pingFields(gossip, position ?? -1, extraFeedInfo), ...extraFeedInfo }))
  const video = useRef<InlineVideoHandle>(null)

  // Used both for opening the page and for the route given to the picture viewer, so the two ways
  // carry the same parameters.
  const query = {
    gossip_category,
    comments_orderby_mode: orderbyMode,
    src_biz_scene: getSrcBizScene(context),
    source_request_id: request_id,
  }
  // Checks the status itself, since it can also be called through the ref, past the checks of the
  // card. The extra fields are spread last and so replace the defaults, as when pressComment turns
  // keyboard from 0 to 1.
  const openDetailPage = (extra: object = {}) => {
    if (!checkGossipIsOnline(gossip.local_task_status, true)) return
    const opening = { context, gid, egid, keyboard: 0, data: gossip, ...query }
    if (gossip.scoring_subject) openScoringGossipDetail({ ...opening, webcid: extraFeedInfo?.circle_id, ...extra })
    else openGossipDetailV2({ ...opening, fr: extraFeedInfo?.fr, ...extra })
  }
  const click = (area: number) => logV2(context, GOSSIP_CLICK, { ...pingParam, area })

  const pressComment = () => {
    // With 3 comments actionbar is 1; with 0, or no count at all, it is 0.
    openDetailPage({ keyboard: 1, actionbar: (gossip.cmts ?? 0) > 0 ? 1 : 0 })
    click(GossipClickArea.cmt)
    logSchema('fake_ping_id', ping?.comment)
  }
  // One like makes three records: the click with its area, an event that tells liking (1) from
  // taking back (0), and the post's own ping.
  const pressLikePing = (gossip_extra: number) => {
    click(GossipClickArea.like)
    logV2(context, 'gossip_list_like', { ...pingParam, gossip_extra })
    logSchema('fake_ping_id', ping?.like)
  }
  // The answer of openProgramme tells the card whether the tap is taken, in which case the post's
  // page stays closed. The list's extra event is sent before that, whatever the answer.
  const handleCardAction = (post: Gossip) => {
    if (extraFeedInfo?.post_click_event_name) logV2('', extraFeedInfo.post_click_event_name, programmeFields(post))
    return openProgramme(post, context.react_id)
  }

  const getActionBarData = () => getImageActionBarData(gossip, screenRoute('GossipDetailPage', { gid, egid, ...query }))
  const onShowPing = () => recordShow(gossip, position, extraFeedInfo)
  // Has no dependency list, so the handle is renewed with each render and its functions see the
  // current post and position.
  useImperativeHandle(ref, () => ({
    onShowPing,
    // Reads the ref at the moment of the call, because the video may be mounted after the handle
    // was made.
    getVideoRef: () => video.current,
    getActionBarData,
    openDetailPage,
    handleCardAction,
  }))

  return (
    <GossipCardView
      gossip={gossip}
      showTime
      showTopics={showTopics}
      showCircleInfo={showCircleInfo}
      renderHeaderRightIcon={renderHeaderRightIcon}
      // It has no menu yet, and one that was refused would stand there for good.
      showDelBtn={!checkGossipIsOnline(gossip.local_task_status)}
      pingParams={pingParam}
      clickEventName={GOSSIP_CLICK}
      GossipClickArea={GossipClickArea}
      markRead={markRead}
      videoRef={video}
      getActionBarData={getActionBarData}
      openDetailPage={openDetailPage}
      pressComment={pressComment}
      pressLikePing={pressLikePing}
      pressSharePing={() => click(GossipClickArea.share)}
      onPressCardAction={handleCardAction}
      {...(gossip.special_post_info && programmeParts(gossip, context.react_id, ofInterns))}
    />
  )
}

/** The post has come into view. */
function recordShow(gossip: Gossip, position?: number, extraFeedInfo?: ListInfo) {
  logSchema('fake_ping_id', gossip.ping?.show)
  // The counts are renamed to the names used in the record. Below, referendum_state is added
  // unless the status is undefined, so a status of 0 is still sent.
  const { id: gid, likes: like, spreads: share, cmts: comment, is_from_push, delete_gossip_vote_status } = gossip
  logV2('', 'gossip_list_content_show', {
    ...pingFields(gossip, position, extraFeedInfo),
    is_from_push,
    like,
    share,
    comment,
    ...extraFeedInfo,
    ...(delete_gossip_vote_status !== undefined && { referendum_state: delete_gossip_vote_status }),
  })
  if (isBurnAfterReadGossip(gossip)) trackEvent('burn_after_read.gossip_feed.view', { gid })
  // Called for each post shown, not just for those with special_post_info.
  recordProgrammeShow(gossip, extraFeedInfo?.permission)
}
