import { Animated, type ImageSourcePropType, StyleSheet } from 'react-native'
import { BarPicture } from '@/components/bar/BarPicture'
import { ImageIcon, type ImageIconProps } from '@/components/bar/ImageIcon'

/** How a bar fades in without being drawn again. */
export interface Fade {
  /** How much of the bar is there, from 0 to 1. */
  presence: Animated.Value
  /** Above it the bar counts as shown. */
  limit: number
}

interface Props extends ImageIconProps {
  /** Takes the place of the source once the bar is shown. */
  shownSource?: ImageSourcePropType
  /** Without it, the source stays. */
  fade?: Fade
}

/** An icon whose picture changes as the bar fades in. Both lie there, one over the other. */
export function FadingIcon({ shownSource, fade, ...icon }: Props) {
  if (!fade) return <ImageIcon {...icon} />

  const { source, iconStyle, color } = icon
  const { presence, limit } = fade
  const step = (outputRange: number[]) =>
    presence.interpolate({ inputRange: [limit, limit + 0.001], outputRange, extrapolate: 'clamp' })
  return (
    <ImageIcon {...icon}>
      <Animated.View style={{ opacity: step([1, 0]) }}>
        <BarPicture source={source} iconStyle={iconStyle} color={color} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: Animated.multiply(presence, step([0, 1])) }]}>
        <BarPicture source={shownSource ?? source} iconStyle={iconStyle} />
      </Animated.View>
    </ImageIcon>
  )
}
