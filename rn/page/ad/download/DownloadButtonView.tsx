/*
 * Draws a download state that it is handed, and keeps none of its own but the moving width of the
 * fill. A press goes straight to the state's downloadFile.
 */
import { useEffect, useState } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { animatedView, text, touchable } from '@/components/parts/Part'
import type { AdDownload } from '@/page/ad/download/useAdDownload'

/**
 * `short` narrows the button for the labels of two characters. Fill is taken out of the layout, so
 * it grows behind the label without moving it.
 */
const { Button, Fill, Label } = makeParts(() => ({
  Button: touchable(
    { alignItems: 'center', justifyContent: 'center', width: 76, height: 28, overflow: 'hidden' },
    { short: { width: 57 }, color: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Fill: animatedView(
    { position: 'absolute', top: 0, bottom: 0, left: 0 },
    { color: (backgroundColor: string) => ({ backgroundColor }) },
  ),
  Label: text({ fontSize: 12, fontWeight: '500' }, { color: (color: string) => ({ color }) }),
}))

interface Props {
  download: AdDownload
  style?: StyleProp<ViewStyle>
}

/** The button of an advertised app, filled as far as the download is. */
export function DownloadButtonView({ download, style }: Props) {
  const { downLoadText, progress, textColor, fillColor, progressColor, downloadFile } = download
  return (
    <Button
      accessibilityState={{ busy: download.downLoadAction === 'download' }}
      hitSlop={8}
      short={['打开', '安装'].includes(downLoadText)}
      color={fillColor}
      style={style}
      onPress={downloadFile}
    >
      {progress < 0 ? null : <ProgressFill progress={progress} color={progressColor} />}
      <Label color={textColor} numberOfLines={1}>
        {downLoadText}
      </Label>
    </Button>
  )
}

/**
 * Mounted only while progress is 0 or more, so a fill that comes back grows from 0 again.
 */
function ProgressFill({ progress, color }: { progress: number; color: string }) {
  // Kept in state so that every render moves the same value; a new one would jump back to 0.
  const [value] = useState(() => new Animated.Value(0))
  const [width] = useState(() => value.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] }))

  useEffect(() => {
    // Width is a layout property, which the native driver cannot animate.
    const move = Animated.timing(value, { toValue: progress, duration: 500, useNativeDriver: false })
    move.start()
    // Stopping leaves the value where it is, and the next move sets out from there.
    return () => move.stop()
  }, [progress, value])

  return (
    <Fill
      accessibilityRole="progressbar"
      accessibilityLabel="进度"
      aria-valuenow={progress}
      color={color}
      style={{ width }}
    />
  )
}
