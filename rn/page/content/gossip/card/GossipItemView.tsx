import { observer } from 'mobx-react-lite'
import type { ReactNode, Ref } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'
import { usePageContext } from '@/core/page/PageContext'
import { trackEvent } from '@/core/tracking/trackEvent'
import { checkGossipIsOnline } from '@/page/content/gossip/actions/checkGossipIsOnline'
import { confirmGossipDeletion } from '@/page/content/gossip/actions/deleteGossip'
import { handleGossipCommonUnwillAction } from '@/page/content/gossip/actions/handleGossipCommonUnwillAction'
import { GossipMarks } from '@/page/content/gossip/card/BeforeGossipHeader'
import { GossipActionBar } from '@/page/content/gossip/card/GossipActionBar'
import { GossipBody } from '@/page/content/gossip/card/GossipBody'
import { GossipHeaderCore } from '@/page/content/gossip/card/GossipHeaderCore'
import { GossipQuickComment, type QuickComment } from '@/page/content/gossip/card/GossipQuickComment'
import { useGossipContent } from '@/page/content/gossip/card/useGossipContent'
import { useGossipTaps } from '@/page/content/gossip/card/useGossipTaps'
import { PublishStatusView } from '@/page/content/publish/status/PublishStatusView'
import { cardInset } from '@/page/post/cardInset'
import { unwillThanks } from '@/page/post/FeedUnwill'
import type { InlineVideoHandle } from '@/page/post/video/useInlineVideo'
import type { Gossip, GossipMenuEntry, GossipTopic } from '@/page/record/gossip/Gossip'

export interface GossipItemViewProps {
  gossip?: Gossip
  /** Names the author also where the post stands in a circle. */
  forceToAvatarMode?: boolean
  /** The author leads nowhere. */
  forbidIdClick?: boolean
  /** Leaves out the line below the name. */
  disable_subline?: boolean
  show_feedback?: boolean
  show_delete_btn?: boolean
  actionBarSetting?: { hideActionBar?: boolean; hideTopic?: boolean }
  ping_params?: object
  /** The source word of the list. */
  gossip_from?: string
  /** Of a post that was read. */
  textColor?: string
  /** Opens the post. */
  toDetail?: () => void
  /** In its place, with the record of the tap. */
  logClickAndGotoDetail?: () => void
  onAuthorPress?: () => void
  commentAction?: () => void
  /** Comes after a like with 1, after one taken back with 0. */
  likeAction?: (liked: number) => void
  shareAction?: () => void
  /** Lets members comment below the card. */
  handleSendComment?: (comment: QuickComment) => unknown
  longPress?: () => void
  /** In the place of the usual record of a tap on a topic. */
  topicPing?: (topic: GossipTopic) => void
  imageClickPing?: () => void
  getActionBarData?: () => object
  /** In the place of what the menu's entries usually do. */
  onUnwillPress?: (entry: GossipMenuEntry) => void
  videoRef?: Ref<InlineVideoHandle>
  innerStyle?: StyleProp<ViewStyle>
  /** Stands above the action bar. */
  children?: ReactNode
}

const { Item } = makeParts(tokens => ({
  Item: touchable({ padding: cardInset, paddingBottom: 4, backgroundColor: tokens['bg-card'] }),
}))

const noPost: Gossip = {}
const belowHeader = { marginTop: 10 }

/** An anonymous post in the lists of companies, profiles and circles, which bring their own handlers. */
export const GossipItemView = observer(function GossipItemView({
  gossip: given = noPost,
  actionBarSetting = {},
  ping_params,
  children,
  ...props
}: GossipItemViewProps) {
  const context = usePageContext()
  const gossip = useGossipContent(given)
  const { toDetail, logClickAndGotoDetail = toDetail } = props
  const recordTopic = ({ id: topic_id }: GossipTopic) =>
    trackEvent('gossip_list.topic.click', { ...ping_params, gid: gossip.id, topic_id })
  const { openSharePanel, handleShare, handleLike, handleLongPress } = useGossipTaps(gossip, {
    pingParams: ping_params,
    fr: props.gossip_from,
    onLiked: props.likeAction,
    onShare: props.shareAction,
  })

  const chooseReason = (unWill: GossipMenuEntry, tip = unwillThanks) => {
    if (props.onUnwillPress) props.onUnwillPress(unWill)
    else handleGossipCommonUnwillAction({ context, gossip, unWill, tip, shareCard: openSharePanel })
  }
  return (
    <Item
      activeOpacity={1}
      accessibilityRole="none"
      onPress={logClickAndGotoDetail}
      onLongPress={props.longPress ?? handleLongPress}
      style={props.innerStyle}
    >
      <GossipMarks gossip={gossip}>{renderPublishStatus(gossip)}</GossipMarks>
      <GossipHeaderCore
        gossip={gossip}
        showCircleInfo={!props.forceToAvatarMode}
        showTime={!props.disable_subline}
        showUnwill={props.show_feedback ?? false}
        showDelBtn={props.show_delete_btn}
        prohibitOpenProfile={props.forbidIdClick}
        onClickHeader={props.onAuthorPress}
        onClickUnwillItem={chooseReason}
        onDelCard={() => confirmGossipDeletion({ context, gossip })}
      />
      <GossipBody
        gossip={gossip}
        numberOfLines={5}
        voteLimit={4}
        hideTopic={actionBarSetting.hideTopic}
        textColor={props.textColor}
        videoRef={props.videoRef}
        getActionBarData={props.getActionBarData}
        onPressImage={props.imageClickPing}
        onPress={logClickAndGotoDetail}
        onLongPress={props.longPress ?? handleLongPress}
        onPressTopic={props.topicPing ?? recordTopic}
        style={belowHeader}
      />
      {children}
      {actionBarSetting.hideActionBar ? null : (
        <GossipActionBar
          gossip={gossip}
          onLikePress={handleLike}
          onCommentPress={props.commentAction ?? logClickAndGotoDetail}
          onSharePress={handleShare}
        />
      )}
      {props.handleSendComment && checkGossipIsOnline(gossip.local_task_status) ? (
        <GossipQuickComment gossip={gossip} onSend={props.handleSendComment} />
      ) : null}
    </Item>
  )
})

/** Posts that never were in the queue do not say how they fare. */
const renderPublishStatus = (gossip: Gossip) =>
  gossip.local_task_status === undefined ? null : (
    <PublishStatusView
      local_task_status={gossip.local_task_status}
      publish_error_msg={gossip.publish_error_msg || gossip.lcoal_task_error_str_key}
      publish_tip={gossip.publish_tip}
      publish_tip_for_fakename={gossip.publish_tip_for_fakename}
      publish_progress={gossip.publish_progress}
      id={gossip.id}
      hash={gossip.hash}
      content_type="gossip"
    />
  )
