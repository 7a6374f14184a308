/*
 * Draws one picture as a button and tints it with the theme's primary ink, so it follows light and
 * dark mode. The button has no text, so its label is what screen readers get.
 */
import { Image } from 'react-native'
import { px2dpBy393 } from '@/components/scale/px2dpBy393'
import { useTheme } from '@/components/theme/useTheme'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import info from '@/resource/kit/bar/infoDark.png'

const side = px2dpBy393(36)

/** The info button at the right end of a title bar. */
export function TitleBarRightComponent({ onPress }: { onPress?: () => void }) {
  const { tokens } = useTheme()
  return (
    <KTTouchableOpacity hitSlop={8} accessibilityLabel="说明" onPress={onPress}>
      <Image source={info} tintColor={tokens['common-primary']} style={{ width: side, height: side }} />
    </KTTouchableOpacity>
  )
}
