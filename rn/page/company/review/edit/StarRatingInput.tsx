import type { StyleProp, ViewStyle } from 'react-native'
import { stars } from '@/components/choice/stars'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { RatingStar } from '@/page/company/review/edit/RatingStar'

interface Props {
  /** Of 5, in halves. */
  value: number
  starSize?: number
  /** Before each star but the first. */
  starGap?: number
  onChange: (value: number) => void
  /** A tap counts up to its star, and the next one takes half of that star away. */
  clickStarFull?: boolean
  useHalfEmptyImage?: boolean
  /** What is scored. */
  accessibilityLabel?: string
  style?: StyleProp<ViewStyle>
}

const { Row } = makeParts(() => ({ Row: view({ flexDirection: 'row', alignSelf: 'flex-start' }) }))

/** A score of five stars to tap. */
export function StarRatingInput({
  value,
  starSize = 20,
  starGap = 14,
  onChange,
  clickStarFull,
  useHalfEmptyImage,
  ...row
}: Props) {
  return (
    <Row accessibilityRole="radiogroup" {...row}>
      {stars.map(star => (
        <RatingStar
          key={star}
          value={Math.max(0, value - star + 1)}
          size={starSize}
          useHalfEmptyImage={useHalfEmptyImage}
          accessibilityLabel={`${star} 星`}
          onChange={part => onChange(star - 1 + part)}
          onPress={clickStarFull ? () => onChange(value === star ? star - 0.5 : star) : undefined}
          style={{ marginLeft: star === 1 ? 0 : starGap }}
        />
      ))}
    </Row>
  )
}
