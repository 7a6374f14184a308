import { Image, type ImageProps, StyleSheet } from 'react-native'
import { useTheme } from '@/components/theme/useTheme'

/** A picture of the network. Its place is grey until it is here. */
export function KTImage({ style, ...props }: ImageProps) {
  const { tokens } = useTheme()
  return <Image {...props} style={StyleSheet.compose({ backgroundColor: tokens['common-border'] }, style)} />
}
