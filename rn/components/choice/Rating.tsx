import { Image, type ImageStyle } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'
import starEmpty from '@/resource/kit/choice/starEmpty.png'
import starFull from '@/resource/kit/choice/starFull.png'
import starHalf from '@/resource/kit/choice/starHalf.png'

interface Props {
  value?: number
  /** Only shows the score. */
  disabled?: boolean
  onChange?: (value: number) => void
  iconSize?: Pick<ImageStyle, 'width' | 'height'>
  iconGap?: number
}

const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row', alignItems: 'center' }) }))

const stars = [1, 2, 3, 4, 5]
const usualSize = { width: 24, height: 24 }
const pictureOf = (star: number, value: number) =>
  value >= star ? starFull : value >= star - 0.5 ? starHalf : starEmpty

/** A score of up to five stars. */
export const Rating = ({ value = 0, disabled = false, onChange, iconSize = usualSize, iconGap = 4 }: Props) => (
  <Row accessible={disabled} accessibilityLabel={disabled ? `${value} 星` : undefined} style={{ gap: iconGap }}>
    {stars.map(star => {
      const picture = <Image key={star} source={pictureOf(star, value)} style={iconSize} />
      if (disabled) return picture
      return (
        <KTTouchableOpacity
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={`${star} 星`}
          aria-checked={star === Math.ceil(value)}
          hitSlop={{ top: 8, bottom: 8, left: iconGap / 2, right: iconGap / 2 }}
          onPress={() => onChange?.(star)}
        >
          {picture}
        </KTTouchableOpacity>
      )
    })}
  </Row>
)
