/*
 * Wraps the written part of a post and swaps it for a placeholder once the store says it is
 * hidden. While a timed post is still readable, a countdown stands above the children; its end
 * asks the store to hide them, and the store's new state brings the placeholder.
 */
import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { Animated, Easing, LayoutAnimation } from 'react-native'
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { LimitedVisibleCountdown } from '@/page/content/anonymous/detail/limited/LimitedVisibleCountdown'
import { getBurnAfterReadStatus, timed } from '@/page/content/anonymous/detail/limited/limitedVisibleStatus'

interface Props {
  detailStore: GossipDetailStore
  /** What the author has written. */
  children: ReactNode
}

const { Hidden, Word } = makeParts(tokens => ({
  Hidden: animatedView({
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 28,
    borderRadius: 8,
    backgroundColor: tokens['tag-gray-bg'],
  }),
  Word: text({ fontSize: 13, lineHeight: 18, color: tokens['common-secondary'] }),
}))

/** Counts down while a post may still be read, and stands in its place afterwards. */
export const LimitedVisibleContent = observer(function LimitedVisibleContent({ detailStore, children }: Props) {
  const { tokens } = useTheme()
  // One value for the component's whole life. It starts at 1, so a post that is already hidden
  // when the page opens shows its placeholder at once, without fading in.
  const [opacity] = useState(() => new Animated.Value(1))
  const { limitedVisibleContentHidden, limitedVisibleStateReady, limitedVisibleDeadline, gossipData } = detailStore

  const handleLimitedVisibleCountdownFinish = () => {
    // When the store declines to hide, nothing on screen may move, so the animation is skipped
    // too.
    if (!detailStore.hideAndClearLimitedVisibleContent()) return
    opacity.setValue(0)
    // configureNext affects only the next layout, so it has to be called before the swap is laid
    // out. The page closes up in 280 ms while the placeholder fades in over 320.
    LayoutAnimation.configureNext({ duration: 280, update: { type: 'easeInEaseOut' } })
    const easing = Easing.inOut(Easing.ease)
    Animated.timing(opacity, { toValue: 1, duration: 320, easing, useNativeDriver: true }).start()
  }

  if (limitedVisibleContentHidden)
    return (
      <Hidden style={{ opacity }}>
        <IconPicture kind="lock" size={14} color={tokens['common-secondary']} />
        <Word>限时可见的内容已隐藏</Word>
      </Hidden>
    )
  return (
    <>
      {limitedVisibleStateReady && getBurnAfterReadStatus(gossipData) === timed ? (
        <LimitedVisibleCountdown deadline={limitedVisibleDeadline} onFinish={handleLimitedVisibleCountdownFinish} />
      ) : null}
      {children}
    </>
  )
})
