/*
 * Draws a post's theme as a tag, with a button to follow it where the store offers that. What is
 * shown is read from `dataStore` inside an observer, so changes there redraw the tag, and taps go
 * back to the store's methods. A follow runs through `onClickFollow`, then `onFollowFinish`; while
 * the store says followed and the animation is not finished, `JustFollowed` is mounted. When its
 * fade ends, `onAnimationFinish` tells the store.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, image, text, touchable, view } from '@/components/parts/Part'
import { TapListener } from '@/core/exposure/TapListener'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { ThemeTagStore } from '@/page/post/blocks/text/ThemeTagStore'
import theme from '@/resource/feed/mark/theme.png'

interface Props {
  dataStore: ThemeTagStore
  maxWidth?: number
  onPressFollow?: () => void
  style?: StyleProp<ViewStyle>
}

const { Tag, Name, Icon, Label, Slogan, Line, Follow, FollowLabel, Fading } = makeParts((tokens, isDark) => ({
  Tag: view({ flexDirection: 'row', alignItems: 'center', height: 28, borderRadius: 14, overflow: 'hidden' }),
  Name: touchable({ flexDirection: 'row', alignItems: 'center', flexShrink: 1, height: '100%', paddingHorizontal: 12 }),
  Icon: image({ width: 15, height: 15, marginRight: 4, borderRadius: 1.5 }),
  Label: text({
    flexShrink: 1,
    fontSize: 12,
    fontWeight: '500',
    color: isDark ? tokens['common-primary'] : '#222222',
  }),
  Slogan: text(
    { flexShrink: 1, marginLeft: 6, fontSize: 12, color: tokens['common-secondary'] },
    { color: (color: string) => ({ color }) },
  ),
  Line: view({ width: 0.5, height: 12, backgroundColor: 'rgba(166, 171, 183, 1)' }),
  Follow: touchable({ height: '100%', justifyContent: 'center', paddingLeft: 8, paddingRight: 12 }),
  FollowLabel: text(
    { fontSize: 12, color: tokens['common-blue'] },
    { disabled: { opacity: 0.4 }, done: { color: tokens['common-tertiary'] } },
  ),
  Fading: animatedView({}),
}))

/**
 * The slogan needs a `maxWidth` above this. FeedTagRow takes 168 off beside a hot tag, so there
 * the list must be wider than 408 for a slogan to show.
 */
const roomForSlogan = 240

/** The theme of a post, which opens, and can be followed where the server offers it. */
export const FeedTag = observer(function FeedTag({ dataStore, maxWidth = Infinity, onPressFollow, style }: Props) {
  const context = usePageContext()
  const { show_tag, text, icon, slogan, slogan_color, background_color, follow_status } = dataStore
  if (!show_tag) return null

  // `onFollowFinish` is handed over as a callback, so the store settles when the follow counts as
  // finished, not this tap.
  const follow = () => dataStore.onClickFollow(() => dataStore.onFollowFinish())
  const isFollowed = dataStore.is_follow && !dataStore.animating_finish
  return (
    <Tag style={[{ maxWidth, backgroundColor: background_color }, style]}>
      <Name onPress={() => dataStore.onTagPress(context)}>
        <Icon source={icon ? { uri: icon } : theme} />
        <Label numberOfLines={1}>{text}</Label>
        {slogan && maxWidth > roomForSlogan ? (
          <Slogan numberOfLines={1} color={slogan_color || undefined}>
            {slogan}
          </Slogan>
        ) : null}
      </Name>
      {dataStore.show_follow_status ? (
        <>
          <Line />
          <TapListener onTap={onPressFollow}>
            <Follow hitSlop={{ top: 6, bottom: 6 }} onPress={follow}>
              <FollowLabel disabled={follow_status === 'fetching'}>关注</FollowLabel>
            </Follow>
          </TapListener>
        </>
      ) : null}
      {isFollowed ? <JustFollowed onEnd={() => dataStore.onAnimationFinish()} /> : null}
    </Tag>
  )
})

const nothing = () => {}

/** Stays for a moment in the place of the button. */
function JustFollowed({ onEnd }: { onEnd: () => void }) {
  // Made once and kept in state: a new value at each render would jump back to full opacity in
  // mid-fade.
  const [opacity] = useState(() => new Animated.Value(1))
  // The parent passes a new function at each render. As a dependency of the effect it would start
  // the fade anew; this way the effect runs once and still calls the latest one.
  const end = useEffectEvent(onEnd)
  useEffect(() => {
    // The words stand for 1200 ms and fade for 300, so the end comes 1500 ms after mounting.
    const fading = Animated.timing(opacity, { toValue: 0, delay: 1200, duration: 300, useNativeDriver: true })
    // `finished` is false when the fade is stopped, so an unmount in the middle does not report an
    // end to the store.
    fading.start(({ finished }) => finished && end())
    return () => fading.stop()
  }, [opacity])
  return (
    // It takes the second tap of a double tap, which else would open the post.
    <Follow accessibilityRole="none" activeOpacity={1} onPress={nothing}>
      <Fading style={{ opacity }}>
        <FollowLabel done>已关注</FollowLabel>
      </Fading>
    </Follow>
  )
}
