/*
 * Draws the share, comment and like options of a card, and keeps the like's state locally so that
 * a tap shows before its request is done. Likes from a plain tap, the button of kinds and the
 * host's popup all end in likeAction, which updates the state, then awaits the request behind a
 * lock. New data from the parent replaces the local state during render if its values differ.
 * Comment and share counts are drawn straight from data, so they change only with what the parent
 * passes.
 */
import { isEqual } from 'es-toolkit'
import { useRef, useState } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { scaleSize } from '@/components/scale/design750'
import { type Json, readJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { logSchema } from '@/core/tracking/pingUrls'
import { formatNumber } from '@/core/util/counts'
import { loadLater } from '@/core/util/loadLater'
import { nameWith } from '@/core/util/nameWith'
import { useDeliberateTap } from '@/core/util/useDeliberateTap'
import { useTapOnce } from '@/core/util/useTapOnce'
import { clickLikeOption } from '@/page/post/actions/cardActions'
import { pingComment, pingShare } from '@/page/post/actions/feedPings'
import { checkOnline } from '@/page/post/actions/isOnline'
import { clickCard } from '@/page/post/actions/openFeed'
import { fetchShare } from '@/page/post/actions/panelActions'
import { addShareCount } from '@/page/post/actions/shareFeed'
import { BarIcon } from '@/page/post/bar/BarIcon'
import { BarOption, BarParts } from '@/page/post/bar/BarOption'
import { ClassicLikeIcon } from '@/page/post/bar/like/ClassicLikeIcon'
import { convertDataToState } from '@/page/post/bar/like/convertDataToState'
import { LikeIcon } from '@/page/post/bar/like/LikeIcon'
import { findOffer, type LikeOffer, popupItemsOf } from '@/page/post/bar/like/LikeOffer'
import { hasLikePopupView, LikePopupView } from '@/page/post/bar/like/LikePopupView'
import { MultiLikeButton } from '@/page/post/bar/like/MultiLikeButton'
import { PlusOne } from '@/page/post/bar/like/PlusOne'
import { useIconGround } from '@/page/post/bar/useIconGround'
import { COMMENT_ICON, LIKED_ICON, SHARE_ICON, UNLIKED_ICON } from '@/page/post/icons/feedActionIcons'
import { getCommentLabel, getLikeLabel } from '@/page/record/feed/countLabels'
import type { FeedCommon, FeedItem } from '@/page/record/feed/FeedItem'
import { nextLike } from '@/page/record/feed/nextLike'

interface Props {
  data?: FeedCommon
  feed: FeedItem
  /** The card's place in its list. */
  idx?: number
  /** A comment tap calls it, and opens nothing. Null where there is nothing to comment on yet. */
  commentFunc?: (() => void) | null
  /** The same for a share tap. */
  shareFunc?: () => void
  /** Shares through the host's own sheet. */
  disableShareData?: boolean
  /** Goes with the records of the share panel. */
  pingParam?: object
  /** The share panel offers the post as a picture, which the page then draws. */
  canShareImg?: boolean
  isV6?: boolean
  /** The like icon shows the kind of the like. */
  supportShowAttitude?: boolean
  /** "1" invites to the first comment. */
  interaction_first?: string
  style?: StyleProp<ViewStyle>
}

/**
 * Rendered only once a share tap has asked for it, so a bar that is never shared from does not
 * mount the panel.
 */
const CardSharePanel = loadLater(() => import('@/page/post/bar/share/CardSharePanel'))

const { Bar, Column, Option, Content, Word } = BarParts

/** The action bar of cards without a store: it keeps the counts of its post and likes by itself. */
export function FeedActionBarClassic({
  data,
  feed,
  idx = -1,
  commentFunc,
  shareFunc,
  disableShareData,
  pingParam,
  canShareImg,
  isV6,
  supportShowAttitude,
  interaction_first,
  style,
}: Props) {
  const context = usePageContext()
  const { enable_multi_like, like_results } = data?.action_bar ?? {}
  const [state, setState] = useState(() => convertDataToState(data))
  // The last data taken over, compared by identity: a change made inside the same object is not
  // noticed here, only a new object is.
  const [taken, take] = useState(data)
  if (taken !== data) {
    // Has to be set along with the counts, else the condition would hold on the next pass too and
    // the render would loop.
    take(data)
    const counts = convertDataToState(data)
    // After a tap the state may already say liked with 13. Data that says the same leaves it
    // alone; data that still says 12 and not liked replaces it.
    if (!isEqual(counts, state)) setState(counts)
  }
  const [showAnimated, setShowAnimated] = useState(false)
  const showLikeAnimation = () => setShowAnimated(true)
  // A ref and not state, because a second tap may come before the next render and must already see
  // the lock.
  const isFetchLike = useRef(false)
  /** The hint of the first like comes up where the "+1" is. */
  const isHintShown = useRef(false)
  // Counts openings rather than holding a flag: the first tap mounts the panel with 1, the next
  // passes 2, so the panel can tell a new request while it is still mounted.
  const [shares, setShares] = useState(0)

  // With no arguments both types are 0, a plain like; with only the first given, the second
  // follows it.
  const likeAction = async (like_type = 0, selected_like_type = like_type) => {
    // Both checks come before any change, so a refused tap leaves the counts and the "+1" as they
    // were.
    if (!checkOnline(feed) || isFetchLike.current) return
    // These are the values from before the tap. The request gets them as they are, while the bar
    // already shows the result of nextLike.
    const { liked, like_cnt, comment_cnt, share_cnt } = state
    const next = nextLike({ liked, like_cnt }, like_type)
    setShowAnimated(false)
    // Only a tap that starts from not liked shows the "+1"; taking a like back or changing its
    // kind does not.
    if (!liked && !isHintShown.current) showLikeAnimation()

    isFetchLike.current = true
    // Set before the await, so the bar answers the tap without waiting for the request.
    setState({ ...state, ...next })
    await clickLikeOption({
      feed,
      context,
      liked,
      like_cnt,
      comment_cnt,
      share_cnt,
      like_type,
      selected_like_type,
    })
    isFetchLike.current = false
  }

  // The arrow drops whatever the caller passes, which would otherwise land in like_type.
  const pressLike = useDeliberateTap(Boolean(state.liked), () => likeAction())

  const getSeletedEmoji = (type?: number) => findOffer(like_results, type)
  const onMultiLikeResultAction = ({ type = 0 }: Partial<LikeOffer>) => {
    // Only the type is taken from the choice; the kind and its pings are looked up in
    // like_results. A type that is not offered is ignored, as is the one already selected.
    const kind = getSeletedEmoji(type)
    if (!kind || type === state.selected_like_type) return
    logSchema(context, kind.click_pings)
    // A choice is never lost to a request on its way.
    isFetchLike.current = false
    // The lock must be open by now, since likeAction returns at once while it is set.
    likeAction(type, type)
  }
  const onSelectEmoji = (chosen: LikeOffer | Json<LikeOffer>) =>
    onMultiLikeResultAction(typeof chosen === 'string' ? readJson<Partial<LikeOffer>>(chosen, {}) : chosen)
  const tellOpened = () => logSchema(context, data?.attitude?.long_click_pings)

  // A commentFunc of null never gets here, as the option then has no onPress. What is left is a
  // function to call, or undefined, which opens the card.
  const clickComment = useTapOnce(() => {
    if (!checkOnline(feed)) return
    pingComment({ feed, context })
    if (commentFunc) commentFunc()
    else clickCard({ context, feed, keyboard: 1, position: idx })
  })
  // shareFunc wins over disableShareData, and the panel is the last resort. The ping goes out
  // before any of them, so it counts taps, not finished shares; addShareCount waits for a share
  // that succeeded.
  const clickShare = () => {
    if (!checkOnline(feed)) return
    pingShare({ feed, context })
    if (shareFunc) shareFunc()
    else if (disableShareData) fetchShare({ context, feed, onFinish: shared => shared && addShareCount({ feed }) })
    else setShares(shares + 1)
  }

  // The invitation needs has_comments to be exactly 0; if it is missing, the usual word stays. The
  // label is set after the spread, so it overrides one in style1.
  const renderCommentText = () => {
    const { comment_cnt } = data?.action_bar ?? {}
    const isFirst = interaction_first === '1' && feed.config?.has_comments === 0
    return getCommentLabel(comment_cnt, { ...feed.style1, defaultEmptyLabel: isFirst ? '抢首评' : '评论' })
  }

  const coming = useIconGround()
  const size = isV6 ? scaleSize(32) : 18
  const iconOf = (uri: string) => <BarIcon {...coming} uri={uri} size={size} tint="common-secondary" />
  const isLiked = Boolean(state.liked)
  // Such a picture says what the word would.
  const like_style = isV6 || enable_multi_like === 1 ? 0 : state.like_icon_type
  // A post with like_icon_type 2, outside V6 and without kinds, is labelled by { like_style: 2 }
  // alone. With 0 the post's own style1 decides.
  const likeText = getLikeLabel(state.like_cnt, like_style ? { like_style } : feed.style1)
  const likeWord = <Word active={isLiked}>{likeText}</Word>
  // Clearing the flag at the end removes the element, so the next like mounts a new one and plays
  // from the start.
  const plusOne = showAnimated ? <PlusOne style={inFromRight} onEnd={() => setShowAnimated(false)} /> : null

  /** The host's popup, where the kinds are offered in the older way. */
  const renderLikePopup = (items: readonly LikeOffer[]) => (
    <LikePopupView
      items={items}
      isShowTips
      pressAction={pressLike}
      showAction={tellOpened}
      hiddenAction={() => {}}
      resultAction={onSelectEmoji}
      style={StyleSheet.absoluteFill}
    />
  )
  const popupItems = popupItemsOf(like_results)
  const hasKinds = popupItems.length > 0
  // The popup is laid over the plain like option and gets the same pressLike, so a simple tap
  // means the same on either.
  const hasPopup = supportShowAttitude && hasKinds && hasLikePopupView()

  return (
    <Bar style={style}>
      {shares > 0 ? (
        <CardSharePanel feed={feed} opening={shares} pingParam={pingParam} canShareImg={canShareImg} />
      ) : null}
      <Column>
        <BarOption
          label="分享"
          icon={iconOf(SHARE_ICON)}
          word={(data?.action_bar?.share_cnt ?? 0) > 0 ? String(formatNumber(data?.action_bar?.share_cnt)) : '分享'}
          onPress={clickShare}
        />
      </Column>
      <Column>
        <BarOption
          label="评论"
          icon={iconOf(COMMENT_ICON)}
          word={renderCommentText()}
          onPress={commentFunc === null ? undefined : clickComment}
        />
      </Column>
      <Column>
        {enable_multi_like === 1 ? (
          <MultiLikeButton
            enabled={hasKinds}
            actionBarData={state}
            post={feed.style1}
            pressAction={pressLike}
            pressMode="wrapper"
            resultAction={onMultiLikeResultAction}
            showAction={tellOpened}
            unlikedIconUri={UNLIKED_ICON}
            defaultLikedIconUri={LIKED_ICON}
            popupItems={popupItems}
            onFirstLikeHintVisible={isVisible => {
              // The ref keeps later likes from showing the "+1" under the hint; the next line ends
              // one that is already running.
              isHintShown.current = isVisible
              if (isVisible) setShowAnimated(false)
            }}
            isShowTips
          >
            {({ displayIconUri, liked, renderAnimatedIcon }) => (
              <Content>
                {renderAnimatedIcon(<LikeIcon {...coming} uri={displayIconUri} liked={liked} isV6={isV6} />)}
                {likeWord}
                {plusOne}
              </Content>
            )}
          </MultiLikeButton>
        ) : (
          <>
            <Option accessibilityLabel={nameWith(isLiked ? '取消点赞' : '点赞', likeText)} onPress={pressLike}>
              <ClassicLikeIcon
                {...coming}
                isLiked={isLiked}
                isV6={isV6}
                iconType={like_style}
                kind={supportShowAttitude ? getSeletedEmoji(state.selected_like_type) : undefined}
              />
              {likeWord}
              {plusOne}
            </Option>
            {hasPopup ? renderLikePopup(popupItems) : null}
          </>
        )}
      </Column>
    </Bar>
  )
}

const inFromRight = { right: 15 }
