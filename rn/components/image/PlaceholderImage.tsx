/*
 * Draws a picture under a cover that turns transparent once the picture has loaded. Each start of
 * a load brings the cover back, so a changed source is covered again. When loading fails the cover
 * stays, as only onLoad removes it.
 */
import { memo, useState } from 'react'
import { Image, type ImageSourcePropType, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native'

interface Props {
  source: ImageSourcePropType
  /** Covers the picture until that is here. */
  defaultSource: ImageSourcePropType
  style?: StyleProp<ImageStyle>
}

/**
 * The picture beneath is positioned absolutely, so the cover alone gives the layout its size. That
 * is why it is made transparent and not removed.
 */
export const PlaceholderImage = memo(({ source, defaultSource, style }: Props) => {
  const [opacity, setOpacity] = useState(1)
  return (
    <View style={styles.box}>
      <Image
        source={source}
        // It must be whole when its cover goes.
        fadeDuration={0}
        onLoadStart={() => setOpacity(1)}
        onLoad={() => setOpacity(0)}
        style={[style, styles.beneath]}
      />
      <Image source={defaultSource} style={[style, { opacity }]} />
    </View>
  )
})
PlaceholderImage.displayName = 'PlaceholderImage'

const styles = StyleSheet.create({ box: { flex: 1 }, beneath: { position: 'absolute' } })
