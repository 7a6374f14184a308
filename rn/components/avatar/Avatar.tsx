import { useState } from 'react'
import {
  Image,
  type ImageProps,
  type ImageResizeMode,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
} from 'react-native'
import { useAvatarPlaceholder } from '@/components/avatar/AvatarPlaceholderImage'
import { type AvatarSize, squareOf } from '@/components/avatar/avatarSizes'
import { makeParts } from '@/components/parts/makeParts'
import { netImage } from '@/components/parts/Part'
import ground from '@/resource/kit/people/ground.png'

interface Props {
  uri?: string | null
  size?: AvatarSize
  /** A circle when it is "round", else a square. */
  shape?: string
  /** A thin ring, or its colour. */
  border?: boolean | string
  resizeMode?: ImageResizeMode
  style?: StyleProp<ImageStyle>
  /** The address of a badge over the lower right corner. */
  iconUri?: string
  iconStyle?: StyleProp<ImageStyle>
  /** Shown when there is no picture, or when it does not load. */
  errorUrl?: string
  /** The picture does not load. */
  onError?: () => void
  /** The picture has loaded or failed. */
  onLoadEnd?: () => void
  accessibilityLabel?: string
}

const { whole, corner } = StyleSheet.create<Record<string, ImageStyle>>({
  whole: { width: '100%', height: '100%' },
  corner: { position: 'absolute', right: 0, bottom: 0 },
})

const { Picture } = makeParts((_tokens, isDark) => {
  const ring = { borderWidth: 0.5, borderColor: isDark ? 'rgba(255, 255, 255, 0.14)' : 'rgba(0, 0, 0, 0.08)' }
  return {
    // The caller's style may change the size: no radius of one size would keep it round.
    Picture: netImage(
      { borderRadius: 6 },
      {
        round: { borderRadius: 999 },
        ring,
        ringColor: (borderColor: string) => ({ borderColor }),
      },
    ),
  }
})

/** The picture of a person or a company. */
export function Avatar({
  uri,
  size = 'm',
  shape,
  border,
  resizeMode,
  style,
  iconUri,
  iconStyle,
  errorUrl,
  onError,
  onLoadEnd,
  accessibilityLabel,
}: Props) {
  const [failed, setFailed] = useState<string | null>()
  const placeholder = useAvatarPlaceholder()
  const round = shape === 'round'
  const address = uri && uri !== failed ? uri : errorUrl || (round && placeholder)

  const picture = (frame: ImageProps['style']) => (
    <Picture
      source={address ? { uri: address } : ground}
      round={round}
      ring={border}
      ringColor={typeof border === 'string' ? border : undefined}
      resizeMode={resizeMode}
      accessibilityRole={accessibilityLabel ? 'image' : undefined}
      accessibilityLabel={accessibilityLabel}
      onError={() => {
        setFailed(uri)
        if (address === uri) onError?.()
      }}
      onLoadEnd={onLoadEnd}
      style={frame}
    />
  )
  if (!iconUri) return picture([squareOf(size), style])
  return (
    <View style={[squareOf(size), style]}>
      {picture(whole)}
      <Image source={{ uri: iconUri }} style={[corner, iconStyle]} />
    </View>
  )
}
