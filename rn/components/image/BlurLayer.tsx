import { StyleSheet, View, type ViewProps } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'
import { hostView } from '@/core/host/hostView'

interface BlurProps extends ViewProps {
  blurType?: 'light' | 'dark'
  blurAmount?: number
  overlayColor?: string
  /** Covers the content where the host cannot blur it. */
  reducedTransparencyFallbackColor?: string
}

/** Makes what lies beneath it unreadable. Often people have not paid for that: it is blurred or covered, never clear. */
export function BlurLayer({
  blurType,
  blurAmount = 8,
  overlayColor = 'transparent',
  reducedTransparencyFallbackColor,
  style,
  ...view
}: BlurProps) {
  const { tokens, isDark } = useTheme()
  const cover = reducedTransparencyFallbackColor ?? tokens['bg-card']
  const BlurView = hostView<BlurProps>('BlurView')
  if (!BlurView) return <View {...view} style={[StyleSheet.absoluteFill, style, { backgroundColor: cover }]} />
  return (
    <BlurView
      {...view}
      blurType={blurType ?? (isDark ? 'dark' : 'light')}
      blurAmount={blurAmount}
      overlayColor={overlayColor}
      reducedTransparencyFallbackColor={cover}
      style={[styles.blur, style]}
    />
  )
}

const styles = StyleSheet.create({
  // A blur fades out towards its own edges.
  blur: { position: 'absolute', top: -8, right: -8, bottom: -8, left: -8, transform: [{ scale: 0.96 }] },
})
