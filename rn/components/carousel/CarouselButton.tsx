/*
 * A round, translucent arrow that floats over the left or right edge of whatever holds it: `side`
 * alone picks the edge, the icon and the spoken label, and a press goes straight to `onPress`.
 */
import { IconPicture } from '@/components/icon/IconPicture'
import { makeParts } from '@/components/parts/makeParts'
import { touchable } from '@/components/parts/Part'

interface Props {
  side: 'left' | 'right'
  onPress: () => void
}

/**
 * `top: '50%'` places the upper edge, so the margin of -16, half of 32, centres it.
 */
const { Side } = makeParts(() => ({
  Side: touchable(
    {
      position: 'absolute',
      top: '50%',
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      marginTop: -16,
      borderRadius: 16,
      backgroundColor: 'rgba(0, 0, 0, 0.3)',
    },
    { side: (side: Props['side']) => ({ [side]: 8 }) },
  ),
}))

export const CarouselButton = ({ side, onPress }: Props) => (
  <Side side={side} accessibilityLabel={side === 'left' ? '上一张' : '下一张'} hitSlop={4} onPress={onPress}>
    <IconPicture kind={side === 'left' ? 'back' : 'right'} size={14} color="white" />
  </Side>
)
