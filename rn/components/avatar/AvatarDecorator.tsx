import { memo, type ReactNode } from 'react'
import { Image, type StyleProp, View, type ViewStyle } from 'react-native'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import { openSchema } from '@/core/navigation/openSchema'
import { trackSchemaUrls } from '@/core/tracking/pingUrls'

/** Headwear, or a frame, as the server lays it over a person's avatar. Lengths are in percent of the avatar's width. */
export interface Decorator {
  icon_url?: string
  ratio?: number
  /** Height by width. */
  aspect_ratio?: number | null
  left?: number
  top?: number
  target?: string
  click_pings?: string[]
}

interface Props {
  decorator?: Decorator | null
  avatarWidth: number
  /** False: it takes no taps, whatever its target. */
  click?: boolean
  /** The avatar, when the decorator is to stand around it. */
  children?: ReactNode
  /** Of the view around the avatar. */
  style?: StyleProp<ViewStyle>
}

const AvatarDecorator = memo(function AvatarDecorator({ children, style, ...decoration }: Props) {
  if (!children) return <Decoration {...decoration} />
  if (!style && !decoration.decorator?.icon_url) return children
  return (
    <View style={style}>
      {children}
      <Decoration {...decoration} />
    </View>
  )
})
export default AvatarDecorator

function Decoration({ decorator, avatarWidth, click = true }: Props) {
  const { icon_url, ratio = 0, aspect_ratio, left = 0, top = 0, target, click_pings } = decorator ?? {}
  if (!icon_url || !ratio) return null

  const part = (percent: number) => (avatarWidth * percent) / 100
  const size = { width: part(ratio), height: part(ratio) * (aspect_ratio ?? 0.33) }
  const place = { position: 'absolute', zIndex: 30, left: part(left), top: part(top), ...size } as const
  const picture = <Image source={{ uri: icon_url }} resizeMode="contain" style={size} />
  if (!target || !click) return <View style={[place, passing]}>{picture}</View>

  const open = () => {
    openSchema('', target)
    trackSchemaUrls(click_pings)
  }
  return (
    <KTTouchableOpacity
      accessibilityLabel="头像挂件"
      activeOpacity={1}
      pressThrottle={500}
      onPress={open}
      style={place}
    >
      {picture}
    </KTTouchableOpacity>
  )
}

const passing = { pointerEvents: 'none' } as const
