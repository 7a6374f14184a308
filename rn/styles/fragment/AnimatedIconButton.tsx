import { memo, type Ref } from 'react'
import { type AnimationHandle, AnimationPlayer } from '@/components/motion/AnimationPlayer'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { square } from '@/components/scale/square'
import chat from '@/resource/kit/animation/chat.json'

interface Props {
  onPress?: () => void
  /** Plays the animation that stands in the place of a missing icon. */
  lottieViewRef?: Ref<AnimationHandle>
  iconUri?: string
}

const iconSize = square(px2dpBy393(50))

const { Frame, Icon } = makeParts(() => ({
  Frame: touchable({
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: px2dpBy393(25),
    backgroundColor: '#1963FF',
    boxShadow: '0 2px 20px rgba(25, 99, 255, 0.5)',
  }),
  Icon: image(iconSize),
}))

/** A blue button that fills its place, with an icon that its caller can bring to life. */
export const AnimatedIconButton = memo(({ onPress, lottieViewRef, iconUri }: Props) => (
  <Frame accessibilityLabel="聊天" activeOpacity={1} onPress={onPress}>
    {iconUri ? (
      <Icon source={{ uri: iconUri }} resizeMode="contain" />
    ) : (
      <AnimationPlayer ref={lottieViewRef} source={chat} style={iconSize} />
    )}
  </Frame>
))
AnimatedIconButton.displayName = 'AnimatedIconButton'

export default AnimatedIconButton
