import type { StyleProp, ViewStyle } from 'react-native'
import { starPictures } from '@/components/choice/stars'
import { makeParts } from '@/components/parts/makeParts'
import { image, touchable } from '@/components/parts/Part'
import { square } from '@/components/scale/square'
import outline from '@/resource/kit/choice/starOutline.png'

interface Props {
  /** How much of it is filled: 0, a half, or more. */
  value?: number
  size?: number
  /** An empty one is a line. */
  useHalfEmptyImage?: boolean
  /** A tap on a full one may empty it. */
  enableEmpty?: boolean
  onChange?: (value: number) => void
  /** In the place of `onChange`. */
  onPress?: () => void
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

const { Press, Picture } = makeParts(() => ({ Press: touchable({ padding: 4 }), Picture: image({}) }))

/** One star of a score that is given in halves. */
export function RatingStar({
  value = 0,
  size = 16,
  useHalfEmptyImage,
  enableEmpty,
  onChange,
  onPress,
  ...props
}: Props) {
  const empty = useHalfEmptyImage ? outline : starPictures.empty
  const picture = value === 0.5 ? starPictures.half : value ? starPictures.full : empty
  const step = () => {
    const next = (value + 0.5) % 1.5
    onChange?.(next || (enableEmpty ? 0 : 0.5))
  }
  return (
    <Press accessibilityLabel={`${value} 星`} activeOpacity={0.7} {...props} onPress={onPress ?? step}>
      <Picture source={picture} resizeMode="contain" style={square(size)} />
    </Press>
  )
}
