/*
 * Draws share, comment, chat and like options from a card's store, and redraws when the store's
 * observed values change. A plain tap and a choice of kind both write the target kind to the store
 * first and then go through one like function, which runs the caller's action and compares the
 * liked state before and after it. That comparison decides whether the "+1" is shown; the flag
 * lives in the store and is cleared when the animation ends.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { scaleSize } from '@/components/scale/design750'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { getResourceUri } from '@/core/share/getResourceUri'
import { logSchema } from '@/core/tracking/pingUrls'
import { formatNumber } from '@/core/util/counts'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { BarIcon } from '@/page/post/bar/BarIcon'
import { BarOption, BarParts } from '@/page/post/bar/BarOption'
import type { ActionBarStore } from '@/page/post/bar/like/ActionBarStore'
import { getAuthorUid } from '@/page/post/bar/like/getAuthorUid'
import { LikeIcon } from '@/page/post/bar/like/LikeIcon'
import type { LikeOffer } from '@/page/post/bar/like/LikeOffer'
import { MultiLikeButton } from '@/page/post/bar/like/MultiLikeButton'
import { PlusOne } from '@/page/post/bar/like/PlusOne'
import { COMMENT_ICON, LIKED_ICON, SHARE_ICON, UNLIKED_ICON } from '@/page/post/icons/feedActionIcons'
import { getCommentLabel, getLikeLabel } from '@/page/record/feed/countLabels'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import chat from '@/resource/feed/sign/chat.png'

interface Props {
  dataStore: ActionBarStore
  feed: FeedItem
  isV6?: boolean
  /** The first and the last option stand at the edges of the bar. */
  isAlign?: boolean
  style?: StyleProp<ViewStyle>
  /** Run the card store's actions, which change the state at once. */
  onClickLike: () => void
  onClickComment?: () => void
  onClickShare?: () => void
}

const { Bar, Column, Content, Word } = BarParts

/** The action bar of cards that have a store. */
export const FeedActionBar = observer(function FeedActionBar({
  dataStore,
  feed,
  isV6,
  isAlign,
  style,
  onClickLike,
  onClickComment,
  onClickShare,
}: Props) {
  const context = usePageContext()
  const size = isV6 ? scaleSize(32) : 18
  const iconOf = (uri: string) => <BarIcon uri={uri} size={size} tint="common-secondary" />

  /** The hint of the first like comes up where the "+1" is. */
  const isHintShown = useRef(false)
  const showLikeAnimation = () => dataStore.setShowAnimating(true)
  // The argument covers a hint that this very tap will bring up; the ref below covers one that is
  // already visible.
  const like = (willShowFirstLikeHint = false) => {
    // Must be read before onClickLike, which changes the store at once. Going from 0 to 1 shows
    // the "+1"; from 1 to 0, or from one kind to another (1 to 1), does not.
    const wasLiked = dataStore.liked
    // Taking a like back while the "+1" still runs thus hides it.
    dataStore.setShowAnimating(false)
    onClickLike()
    if (!wasLiked && dataStore.liked && !willShowFirstLikeHint && !isHintShown.current) showLikeAnimation()
  }
  const handleLikePress = useDeliberateTap(dataStore.liked, ({ willShowFirstLikeHint = false } = {}) => {
    // A plain tap carries no kind, so one left from an earlier choice is cleared before the action
    // runs.
    dataStore.setTargetLikeType(0)
    like(willShowFirstLikeHint)
  })
  const chooseKind = ({ type, click_pings }: LikeOffer) => {
    // Liked with kind 3, choosing 3 again does nothing and logs nothing, while 5 goes on. After
    // the like is taken back, 3 is accepted again.
    if (dataStore.liked && dataStore.selectedLikeType === type) return
    logSchema(context, click_pings)
    dataStore.setTargetLikeType(type)
    like()
  }
  const openChat = () => {
    logSchema(context, dataStore.data.msg_ping)
    // The tap is logged even if no uid is found; the chat then stays closed.
    const uid = getAuthorUid(feed)
    if (uid) KeltoNative.chat?.(null, uid, false, null, false)
  }

  const renderLikeOption = () => (
    <MultiLikeButton
      enabled={dataStore.enableMultiLike}
      actionBarData={dataStore}
      post={feed.style1}
      pressAction={handleLikePress}
      resultAction={chooseKind}
      showAction={() => logSchema(context, feed.common?.attitude?.long_click_pings)}
      unlikedIconUri={UNLIKED_ICON}
      defaultLikedIconUri={LIKED_ICON}
      onFirstLikeHintVisible={isVisible => {
        // A ref is enough, as the value is read at the next tap and nothing drawn depends on it.
        isHintShown.current = isVisible
      }}
      firstLikeHintTop={-50}
      firstLikeHintRight={-15}
    >
      {content => (
        <Content>
          {content.renderAnimatedIcon(<LikeIcon uri={content.displayIconUri} liked={content.liked} isV6={isV6} />)}
          <Word active={content.liked}>{getLikeLabel(content.likeCnt, feed.style1)}</Word>
          {dataStore.show_animating ? <PlusOne onEnd={() => dataStore.setShowAnimating(false)} /> : null}
        </Content>
      )}
    </MultiLikeButton>
  )
  const renderCommentOption = () => (
    <BarOption
      label="评论"
      icon={iconOf(COMMENT_ICON)}
      word={getCommentLabel(dataStore.comment_cnt, feed.style1)}
      onPress={onClickComment}
    />
  )
  const renderShareOption = () => (
    <BarOption
      label="分享"
      icon={iconOf(SHARE_ICON)}
      word={dataStore.share_cnt > 0 ? String(formatNumber(dataStore.share_cnt)) : '分享'}
      onPress={onClickShare}
    />
  )
  const renderIMOption = () => (
    <BarOption label="私聊" icon={iconOf(getResourceUri({ url: chat }))} word="私聊" onPress={openChat} />
  )

  // The chat column is there only while msg_ping has entries; without it the other three share the
  // width.
  return (
    <Bar style={style}>
      <Column isFirst={isAlign}>{renderShareOption()}</Column>
      <Column>{renderCommentOption()}</Column>
      {dataStore.showIM ? <Column>{renderIMOption()}</Column> : null}
      <Column isLast={isAlign}>{renderLikeOption()}</Column>
    </Bar>
  )
})
