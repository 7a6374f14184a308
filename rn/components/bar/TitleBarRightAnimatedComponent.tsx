import { Animated, StyleSheet } from 'react-native'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import infoDark from '@/resource/kit/bar/infoDark.png'
import infoLight from '@/resource/kit/bar/infoLight.png'

interface Props {
  /** The page's scroll offset. */
  animateScrollY: Animated.Value
  /** The offset at which the page's tabs begin to float below the bar, and the bar has a light ground. */
  floatingTabThreshold: number
  onPress?: () => void
}

const side = px2dpBy393(36)

/** The info button of a page whose head is a picture. */
export function TitleBarRightAnimatedComponent({ animateScrollY, floatingTabThreshold, onPress }: Props) {
  const { tokens } = useTheme()
  const opacity = (outputRange: number[]) =>
    animateScrollY.interpolate({
      inputRange: [floatingTabThreshold - 1, floatingTabThreshold],
      outputRange,
      extrapolate: 'clamp',
    })
  return (
    <KTTouchableOpacity hitSlop={8} accessibilityLabel="说明" style={styles.box} onPress={onPress}>
      <Animated.Image source={infoLight} style={[styles.picture, { opacity: opacity([1, 0]) }]} />
      <Animated.Image
        source={infoDark}
        tintColor={tokens['common-primary']}
        style={[styles.picture, { opacity: opacity([0, 1]) }]}
      />
    </KTTouchableOpacity>
  )
}

const styles = StyleSheet.create({
  box: { width: side, height: side },
  picture: { position: 'absolute', width: side, height: side },
})
