/*
 * Connects the view of an anonymous post to what its taps do on a company's page: opening the post
 * or its author, commenting, liking, sharing, collecting and the long press. Most taps are
 * recorded through `click`, which takes the tapped area, and those that lead to the post pass
 * through `toDetail`, which first checks that it is published. The list reaches the card by its
 * ref, to record that it was shown and to get at its video. Grey text and the hidden line about
 * outsiders are state of the card itself.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { RenderGuard } from '@/components/page/RenderGuard'
import { makeParts } from '@/components/parts/makeParts'
import { text } from '@/components/parts/Part'
import { toast } from '@/core/message/toast'
import { getSrcBizScene } from '@/core/navigation/getSrcBizScene'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text as words } from '@/core/record/values'
import { batchpingback, getPingSchema, logSchema, logV2 } from '@/core/tracking/pingUrls'
import { trackEvent } from '@/core/tracking/trackEvent'
import { useTapOnce } from '@/core/util/useTapOnce'
import { requestAuthorize } from '@/page/content/gossip/actions/authorize'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { sendComment } from '@/page/content/gossip/actions/commentGossip'
import { getImageActionBarData } from '@/page/content/gossip/actions/getImageActionBarData'
import { changeCollected } from '@/page/content/gossip/actions/gossipPanelActions'
import { longPressGossipCard } from '@/page/content/gossip/actions/longPressGossipCard'
import { GossipItemView, type GossipItemViewProps } from '@/page/content/gossip/card/GossipItemView'
import type { QuickComment } from '@/page/content/gossip/card/GossipQuickComment'
import { useGossipTaps } from '@/page/content/gossip/card/useGossipTaps'
import { openGossipAuthor } from '@/page/content/gossip/open/openGossipAuthor'
import { openGossipDetailV2 } from '@/page/content/gossip/open/openGossipDetail'
import type { CardHandle } from '@/page/post/FeedCard'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { Gossip } from '@/page/record/gossip/Gossip'
import { GOSSIP_CLICK, GossipClickArea } from '@/page/record/gossip/gossipEvents'

const route = record({ webcid: words })

/** How the view of the post looks is up to the list. */
type Look = Pick<
  GossipItemViewProps,
  | 'gossip'
  | 'gossip_from'
  | 'ping_params'
  | 'actionBarSetting'
  | 'forceToAvatarMode'
  | 'forbidIdClick'
  | 'disable_subline'
  | 'show_feedback'
  | 'show_delete_btn'
  | 'onUnwillPress'
  | 'innerStyle'
>

interface Props extends Look {
  ref?: Ref<CardHandle>
  index: number
  /** The order of the comments on the post's page. */
  comments_orderby_mode?: number
  /** A post that was opened turns grey. */
  markRead?: boolean
  /** Below the post a line leads to what outsiders say of the company, until it is tapped. */
  hasNewMessage?: boolean
}

const { Outside } = makeParts(tokens => ({
  Outside: text({ alignSelf: 'flex-start', paddingVertical: 8, fontSize: 13, color: tokens['common-blue'] }),
}))

/**
 * One shared object, so a card without a post gets the same reference at each drawing instead of a
 * new default.
 */
const noPost: Gossip = {}
/** What the server wants to be told of a tap, by its area. */
const ownPings: Record<number, 'click' | 'comment' | 'like'> = {
  [GossipClickArea.text]: 'click',
  [GossipClickArea.header]: 'click',
  [GossipClickArea.cmt]: 'comment',
  [GossipClickArea.like]: 'like',
}
/**
 * The default covers a post without topics, which gives an empty list.
 */
const idsOf = (topics: Gossip['topics'] = []) => topics.map(({ id }) => id)
const topicIds = ({ topics, global_topics }: Gossip) => ({
  topic_ids: idsOf(topics),
  global_topic_ids: idsOf(global_topics),
})

/** An anonymous post on the page of a company. */
export const CompanyGossipListItem = ({ gossip = noPost, ...props }: Props) => (
  <RenderGuard name="gossipCard" data={gossip} setPageFailWhenError={false}>
    <Item {...props} gossip={gossip} />
  </RenderGuard>
)

/**
 * A component of its own so that its hooks and its reading of the post run beneath `RenderGuard`,
 * not beside it.
 */
function Item({
  ref,
  gossip,
  index,
  comments_orderby_mode,
  markRead,
  hasNewMessage = false,
  ...props
}: Props & { gossip: Gossip }) {
  const context = usePageContext()
  const { react_id } = context
  const [textColor, setTextColor] = useState<string>()
  // The prop gives just the starting value; a later change of it does not bring the line back
  // after a tap.
  const [showNewMessage, setShowNewMessage] = useState(hasNewMessage)
  const video = useRef<InlineVideoHandle>(null)
  const { webcid = '' } = useRoute(route)
  const { gossip_from, ping_params } = props
  const { id: gid, egid, gossip_category, empid, circle_info, vote, ping } = gossip

  // Records a tap, by default as one on the text. The order of the spreads matters: `ping_params`
  // can replace the basic fields, and the topic ids replace both.
  const click = (area: number = GossipClickArea.text) => {
    logV2(context, GOSSIP_CLICK, {
      ...{ rn: 1, webcid, gid, gossip_from, area },
      ...ping_params,
      ...topicIds(gossip),
      ...(circle_info && { tag_type: (circle_info as { tag_type?: unknown }).tag_type, tag_id: circle_info.tag_id }),
    })
    // Areas missing from `ownPings`, such as sharing and images, get the first record alone.
    const own = ownPings[area]
    if (own) logSchema('fake_ping_id', ping?.[own])
  }

  // `extra` is spread last and so wins: a tap on the comments passes `keyboard: 1` over the 0 set
  // here. A post with `top_icon` is opened with comment order 1, whatever the list has asked for.
  const open = (extra: object = {}) => {
    if (markRead) setTextColor('#999999')
    openGossipDetailV2({
      ...{ context, gid, egid, keyboard: 0, data: gossip, gossip_category, fr: gossip_from },
      comments_orderby_mode: gossip.top_icon ? 1 : comments_orderby_mode,
      src_biz_scene: getSrcBizScene(context),
      ...extra,
    })
  }
  const toDetail = (area: number = GossipClickArea.text, extra?: object) => {
    // Stops before `click` and `open`, so a tap on an unpublished post is neither recorded nor
    // turns it grey.
    if (!checkGossipIsOnline(gossip.local_task_status)) return toast('尚未发布成功')
    click(area)
    open(extra)
  }

  // The arrow passes no arguments on, so a press event cannot be taken for the `area`.
  const pressCard = useTapOnce(() => toDetail())
  const pressComment = useTapOnce(() => toDetail(GossipClickArea.cmt, { keyboard: 1 }))

  const handleAuthorPress = () => {
    // Without `empid` there is no author to open, and the tap leads to the post instead. It
    // returns here because `toDetail` records the tap itself; going on would record it twice.
    if (!empid) return toDetail(GossipClickArea.header)
    click(GossipClickArea.header)
    openGossipAuthor(context, gossip)
  }
  // A like leaves two records: this one with `gossip_extra`, and the general one by area.
  const likeAction = (gossip_extra: number) => {
    logV2(context, 'gossip_list_like', { webcid, gid, gossip_extra, gossip_from, ...ping_params, ...topicIds(gossip) })
    click(GossipClickArea.like)
  }
  // Lifts three fields out of `writer` to the top level, where `sendComment` takes them; the rest
  // of the comment passes through as it is.
  const handleSendComment = ({ writer: { username_type, nickname, avatar }, ...comment }: QuickComment) =>
    sendComment({ ...comment, gossip, username_type, nickname, avatar })
  const toOutsideCircle = useTapOnce(() => {
    logV2(context, 'outsider_comment_enter_click', { circle: webcid, fr: index })
    // Hides the line at once, so it is gone when the member comes back to this card.
    setShowNewMessage(false)
    openSchema(react_id, screenRoute('GossipOutsideCircle', { webcid }))
  })

  // Used twice: by `handleShare`, which the long press offers, and by the share button of the
  // view. Both count as the same area.
  const recordShare = () => click(GossipClickArea.share)
  const { handleShare } = useGossipTaps(gossip, { pingParams: ping_params, fr: gossip_from, onShare: recordShare })
  const collectAction = () => {
    // A truthy answer from `requestAuthorize` ends the action here; collecting goes on after a
    // falsy one.
    if (!requestAuthorize('SHARE', gossip, context)) changeCollected(gossip, true, context)
  }
  // Also of a post that is still on its way: here it can be deleted.
  const longPress = () => {
    if (gossip.text) longPressGossipCard({ context, gossip, shareAction: handleShare, collectAction, fr: gossip_from })
  }

  const getShowPings = () => {
    const { delete_gossip_vote_status: referendum_state } = gossip
    // `position` follows `ping_params`, so the card's own index holds even if the list passes a
    // position too.
    const fields = { gossip_from, webcid, gid, vote_id: vote?.id ?? '', rn: 1, ...ping_params, position: index }
    // Compared with undefined, so a state of 0 is still sent. Otherwise this is `false`, and
    // spreading that adds no field.
    const state = referendum_state !== undefined && { referendum_state }
    // Two addresses, the page's own and the one that came with the post; the second is an empty
    // string where the post has none.
    return [getPingSchema('gossip_list_content_show', { ...fields, ...state }), ping?.show ?? '']
  }
  // Without a dependency list the handle is renewed at each drawing, so `onShowPing` reports the
  // current post and index.
  useImperativeHandle(ref, () => ({
    onShowPing: () => batchpingback(getShowPings(), context),
    getVideoRef: () => video.current,
  }))

  // `show_feedback` stands before the spread, so the list can turn it off. What follows the spread
  // cannot be replaced from outside, and `forbidIdClick` is combined with the list's wish: a post
  // without `empid` forbids it in any case.
  return (
    <GossipItemView
      show_feedback
      {...props}
      gossip={gossip}
      textColor={textColor}
      videoRef={video}
      forbidIdClick={!empid || props.forbidIdClick}
      getActionBarData={() => getImageActionBarData(gossip, screenRoute('GossipDetailPage', { gid, egid }))}
      logClickAndGotoDetail={pressCard}
      commentAction={pressComment}
      onAuthorPress={handleAuthorPress}
      likeAction={likeAction}
      handleSendComment={handleSendComment}
      shareAction={recordShare}
      topicPing={({ id: topic_id }) =>
        trackEvent('gossip_list.topic.click', { ...ping_params, gid, gossip_from, topic_id })
      }
      imageClickPing={() => click(GossipClickArea.img)}
      longPress={longPress}
    >
      {showNewMessage ? <Outside onPress={toOutsideCircle}>看看圈外人怎么说</Outside> : null}
    </GossipItemView>
  )
}
