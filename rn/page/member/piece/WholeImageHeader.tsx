/*
 * Draws a full-width picture that is itself the button. The pressable sets no height and the
 * picture asks for 100% of it, so `headStyle` is where a caller gives a fixed one.
 */
import type { ImageStyle, StyleProp } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { netImage, touchable } from '@/components/parts/Part'

interface Props {
  clickCallback?: () => void
  imgUrl?: string
  headStyle?: StyleProp<ImageStyle>
}

const { Press, Picture } = makeParts(() => ({
  Press: touchable({ width: '100%' }),
  Picture: netImage({ width: '100%', height: '100%' }),
}))

/** The head of a page that is one picture. */
export const WholeImageHeader = ({ clickCallback, imgUrl = '', headStyle }: Props) => (
  <Press accessibilityLabel="查看详情" onPress={clickCallback}>
    <Picture source={{ uri: imgUrl }} style={headStyle} />
  </Press>
)
