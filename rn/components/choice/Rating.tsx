/*
 * Draws a row of stars filled to fit `value`. Disabled, it consists of plain pictures and the row
 * carries the name of the score; otherwise the row is a radio group in which each star reports its
 * own number. The score stays with the caller.
 */
import { Image, type ImageStyle } from 'react-native'
import { scoreName, starFill, starPictures, stars } from '@/components/choice/stars'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { KTTouchableOpacity } from '@/components/touch/KTTouchableOpacity'

interface Props {
  value?: number
  /** Only shows the score. */
  disabled?: boolean
  onChange?: (value: number) => void
  iconSize?: Pick<ImageStyle, 'width' | 'height'>
  /**
   * Also shared out as touch area: a gap of 4 gives each star 2 more on either side, so neighbours
   * meet without overlapping.
   */
  iconGap?: number
}

const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row', alignItems: 'center' }) }))

const usualSize = { width: 24, height: 24 }

const chooser = { accessibilityRole: 'radiogroup', accessibilityLabel: '评分' } as const

/** A score of up to five stars. */
export const Rating = ({ value = 0, disabled = false, onChange, iconSize = usualSize, iconGap = 4 }: Props) => (
  <Row {...(disabled ? scoreName(value) : chooser)} style={{ gap: iconGap }}>
    {stars.map(star => {
      const picture = <Image key={star} source={starPictures[starFill(star, value)]} style={iconSize} />
      if (disabled) return picture
      // A half star counts as the next whole one here: 3.5 checks star 4, and 0 checks none.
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
