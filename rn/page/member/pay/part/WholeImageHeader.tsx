/*
 * Draws a pressable frame with a network picture stretched over it. The frame takes the full size
 * of its parent, so the parent must set the height.
 */
import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable } from '@/components/parts/Part'

interface Props {
  clickCallback?: () => void
  /** The picture's address. */
  imgUrl?: string
  headStyle?: StyleProp<ImageStyle>
}

/**
 * The picture fills the frame by default; `headStyle` goes to the picture and leaves the pressable
 * area unchanged.
 */
const { Frame, Picture } = makeParts(() => ({
  Frame: touchable({ width: '100%', height: '100%' }),
  Picture: netImage({ ...StyleSheet.absoluteFill, width: '100%', height: '100%' }),
}))

/** A head that is one picture, and opens something. */
export const WholeImageHeader = ({ clickCallback, imgUrl = '', headStyle }: Props) => (
  <Frame accessibilityRole="imagebutton" onPress={clickCallback}>
    <Picture source={{ uri: imgUrl }} style={headStyle} />
  </Frame>
)
