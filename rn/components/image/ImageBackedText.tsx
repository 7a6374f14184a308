import { type ComponentProps, useState } from 'react'
import { Image, type LayoutRectangle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/core/theme/Text'

interface Props extends ComponentProps<typeof Text> {
  /** The address of the picture. */
  background: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A text on a picture that is stretched to the text's size. */
export const ImageBackedText = (props: Props) =>
  props.children ? <MeasuredText key={String(props.children)} {...props} /> : null

function MeasuredText({ background, containerStyle, ...text }: Props) {
  const [size, setSize] = useState<LayoutRectangle>()
  if (!size) {
    return (
      <Text
        {...text}
        style={[text.style, styles.free]}
        onLayout={({ nativeEvent }) => setSize(first => first ?? nativeEvent.layout)}
      />
    )
  }
  // A width cut to a whole number would cut the last letter off.
  const frame = { width: Math.ceil(size.width), height: size.height }
  return (
    <View style={[styles.box, containerStyle, frame]}>
      <Image source={{ uri: background }} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      <Text {...text} />
    </View>
  )
}

const styles = StyleSheet.create({
  free: { alignSelf: 'flex-start' },
  box: {
    position: 'relative',
    flexDirection: 'row',
    flexGrow: 0,
    flexShrink: 0,
    justifyContent: 'center',
    overflow: 'hidden',
  },
})
