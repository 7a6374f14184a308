import type { Ref } from 'react'
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { DefaultIcons } from '@/components/bar/DefaultIcons'
import { useTheme } from '@/components/theme/useTheme'

export interface BarPictureProps {
  ref?: Ref<Image>
  source?: ImageSourcePropType
  iconStyle?: StyleProp<ImageStyle>
  /** Of the default icons. */
  color?: string
}

const masks: unknown[] = Object.values(DefaultIcons)

/** An icon in a title bar, with its room around it. */
export function BarPicture({ ref, source, iconStyle, color }: BarPictureProps) {
  const { tokens } = useTheme()
  return (
    <Image
      ref={ref}
      source={source}
      tintColor={masks.includes(source) ? (color ?? tokens['common-primary']) : undefined}
      // Server pictures may be many times as large.
      resizeMethod="resize"
      style={[styles.picture, iconStyle]}
    />
  )
}

const styles = StyleSheet.create({ picture: { width: 20, height: 20, margin: 10 } })
