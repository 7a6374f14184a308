import { observer } from 'mobx-react-lite'
import { cloneElement, type ReactElement, type ReactNode, useRef, useState } from 'react'
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native'
import { LikePicture } from '@/components/motion/LikePicture'
import { useLikedHere } from '@/components/motion/useLikedHere'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { nameWith } from '@/core/util/nameWith'
import { ChosenKind } from '@/page/post/bar/like/ChosenKind'
import { FirstLikeHint } from '@/page/post/bar/like/FirstLikeHint'
import { findOffer, iconOf, type LikeOffer, type LikeState, offersOf } from '@/page/post/bar/like/LikeOffer'
import { useFirstLikeHint } from '@/page/post/bar/like/useFirstLikeHint'
import { useKindsPopup } from '@/page/post/bar/like/useKindsPopup'
import { getLikeLabel } from '@/page/record/feed/countLabels'

interface LikeContent {
  enabled: boolean
  liked: boolean
  likeCnt: number
  /** The picture that the like shows now. */
  displayIconUri: string
  /** Goes around the icon, which then moves at a like. */
  renderAnimatedIcon: (icon: ReactNode) => ReactNode
}

interface Props {
  /** Whether a long press offers the like kinds. */
  enabled: boolean
  actionBarData: LikeState
  /** Some posts name their likes otherwise. */
  post?: Parameters<typeof getLikeLabel>[1]
  pressAction?: (tap: { willShowFirstLikeHint: boolean }) => void
  /** Who takes the taps: the button itself, or its child, which then is a touchable. */
  pressMode?: 'wrapper' | 'children'
  resultAction?: (chosen: LikeOffer) => void
  /** The kinds are open. */
  showAction?: () => void
  unlikedIconUri: string
  defaultLikedIconUri: string
  /** Without them the post's own are offered, or else all. */
  popupItems?: readonly LikeOffer[]
  isShowTips?: boolean
  onFirstLikeHintVisible?: (isVisible: boolean) => void
  firstLikeHintTop?: number
  firstLikeHintRight?: number
  style?: StyleProp<ViewStyle>
  children: (content: LikeContent) => ReactElement<Touch>
}

interface Touch {
  onPress?: (event: GestureResponderEvent) => void
  onLongPress?: () => void
}

/** A like button. A tap likes plainly, a long press offers the like kinds. */
export const MultiLikeButton = observer(function MultiLikeButton({
  enabled,
  actionBarData,
  post,
  pressAction,
  pressMode = 'wrapper',
  resultAction,
  showAction,
  unlikedIconUri,
  defaultLikedIconUri,
  popupItems,
  isShowTips,
  onFirstLikeHintVisible,
  firstLikeHintTop,
  firstLikeHintRight,
  style,
  children,
}: Props) {
  const { liked, like_cnt: likeCnt = 0, selected_like_type } = actionBarData
  const isLiked = Boolean(liked)
  const offers = offersOf(actionBarData, popupItems)
  const current = isLiked ? findOffer(offers, selected_like_type) : undefined

  const button = useRef<View>(null)
  const [justChosen, setJustChosen] = useState<LikeOffer>()
  const { open, gesture, popup } = useKindsPopup({
    button,
    offers,
    chosen: current?.type,
    isShowTips,
    onOpen: showAction,
    onChoose(offer) {
      setJustChosen(offer)
      resultAction?.(offer)
    },
  })

  const { isLikedHere, press } = useLikedHere(isLiked, () => {
    // Without kinds to offer, a child that takes the taps acts alone.
    if (enabled || pressMode === 'wrapper') pressAction?.({ willShowFirstLikeHint: !isLiked && hint.claim() })
  })
  const hint = useFirstLikeHint({ isOffered: enabled, isLikedHere, onVisible: onFirstLikeHintVisible })

  const content = children({
    enabled,
    liked: isLiked,
    likeCnt,
    displayIconUri: isLiked ? ((current && iconOf(current)) ?? defaultLikedIconUri) : unlikedIconUri,
    renderAnimatedIcon: icon => (
      <View>
        <View style={justChosen && unseen}>
          <LikePicture isLikedHere={isLikedHere} size={18}>
            {icon}
          </LikePicture>
        </View>
        {justChosen ? <ChosenKind uri={iconOf(justChosen)} onEnd={() => setJustChosen(undefined)} /> : null}
      </View>
    ),
  })
  const onLongPress = enabled ? open : undefined
  const pressChild = (event: GestureResponderEvent) => {
    press()
    content.props.onPress?.(event)
  }
  return (
    <View ref={button} collapsable={false} style={style} {...(enabled && gesture)}>
      {pressMode === 'children' ? (
        cloneElement(content, { onPress: pressChild, ...(enabled && { onLongPress }) })
      ) : (
        <KTTouchableOpacity
          accessibilityLabel={nameWith(isLiked ? '取消点赞' : '点赞', getLikeLabel(likeCnt, post))}
          activeOpacity={0.6}
          delayLongPress={350}
          onPress={press}
          onLongPress={onLongPress}
        >
          {content}
        </KTTouchableOpacity>
      )}
      {hint.isVisible ? <FirstLikeHint top={firstLikeHintTop} right={firstLikeHintRight} onEnd={hint.hide} /> : null}
      {popup}
    </View>
  )
})

/** Until the chosen kind has landed. */
const unseen = { opacity: 0 }
