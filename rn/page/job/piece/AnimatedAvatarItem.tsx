import { Animated } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'

interface Props {
  isAnim?: boolean
  /** Anything but "center" stands at a side. */
  type?: string
  uri?: string
  /** Runs from 0 to 1. */
  RotationAnim: Animated.Value
  /** Whether the avatar gives the middle away. */
  moveFunny: () => boolean
  /** How far it lies over its left neighbour. */
  marginItem: number
  iconSize: number
  opacity_ratio?: number
}

const pale = 0.4
const side = { zIndex: 21, opacity: pale, transform: [{ scale: 0.82 }] }
const middle = { zIndex: 999 }

/** One of a group of avatars that come to the middle by turns. */
export function AnimatedAvatarItem(props: Props) {
  const { isAnim, type, uri, RotationAnim, moveFunny, marginItem, iconSize, opacity_ratio = pale } = props
  const to = (...way: [number, number]) =>
    RotationAnim.interpolate({ inputRange: [0, 1], outputRange: moveFunny() ? way.reverse() : way })
  const moving = isAnim && {
    opacity: to(opacity_ratio, 1),
    transform: [{ scale: to(0.82, 1) }],
    zIndex: to(21, 999),
  }
  return (
    <Animated.View
      style={[
        type === 'center' && isAnim ? middle : side,
        moving || { opacity: opacity_ratio || pale },
        { position: 'relative', marginLeft: -marginItem },
      ]}
    >
      <Avatar uri={uri} border shape="round" size={iconSize} />
    </Animated.View>
  )
}
