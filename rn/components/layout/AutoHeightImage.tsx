import { useEffect, useState } from 'react'
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface Props {
  uri?: string
  style?: StyleProp<ViewStyle>
}

/** A picture as wide as its place, and as high as that makes it. */
export function AutoHeightImage({ uri, style }: Props) {
  const [width, setWidth] = useState(0)
  const [picture, setPicture] = useState<{ uri: string; ratio: number }>()

  useEffect(() => {
    if (!uri) return
    let isCurrent = true
    const keep = (pixelWidth: number, pixelHeight: number) =>
      isCurrent && setPicture({ uri, ratio: pixelHeight / pixelWidth })
    // Without a size there is nothing to draw.
    Image.getSize(uri, keep, () => {})
    return () => {
      isCurrent = false
    }
  }, [uri])

  if (!uri) return null
  const ratio = picture?.uri === uri ? picture.ratio : 0
  return (
    <View style={[style, styles.box]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <Image source={{ uri }} resizeMode="contain" resizeMethod="resize" style={{ width, height: width * ratio }} />
    </View>
  )
}

const styles = StyleSheet.create({ box: { flexGrow: 1 } })
