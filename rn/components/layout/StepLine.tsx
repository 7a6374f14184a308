/*
 * Draws a progress bar as one gradient segment for each entry of ActiveStepLineColor. A segment
 * that is reached gets the colours of its entry, and the others get a single grey from the theme.
 * The first and last segments carry variants that round the outer ends of the bar.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { ActiveStepLineColor } from '@/components/layout/ActiveStepLineColor'
import { AngleGradient } from '@/components/motion/AngleGradient'
import { makeParts } from '@/components/parts/makeParts'
import { part, view } from '@/components/parts/Part'
import { useTheme } from '@/components/theme/useTheme'

interface Props {
  /** How many of the three steps are reached. */
  step: number
  style?: StyleProp<ViewStyle>
}

/**
 * The 2 between segments is a right margin, so the last one sets it to 0 to end flush with the
 * row. The small radius of 5 stays at the inner corners, where first and last do not replace it.
 */
const { Row, Segment } = makeParts(() => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', justifyContent: 'center' }),
  Segment: part(
    AngleGradient,
    {
      flex: 1,
      height: 4,
      marginRight: 2,
      overflow: 'hidden',
      borderTopLeftRadius: 20,
      borderTopRightRadius: 5,
      borderBottomRightRadius: 20,
      borderBottomLeftRadius: 5,
    },
    { first: { borderBottomLeftRadius: 20 }, last: { marginRight: 0, borderTopRightRadius: 20 } },
  ),
}))

/**
 * Corners as fractions of the segment's size, so the gradient runs along the diagonal whatever the
 * width.
 */
const topLeft = { x: 0, y: 0 }
const bottomRight = { x: 1, y: 1 }

/** How far a member is on the way of three steps. */
export function StepLine({ step, style }: Props) {
  // The index counts from 0, so step 2 colours segments 0 and 1 and leaves index 2 grey. A step of
  // 0 or less gives grey throughout, and one beyond the last segment colours them all.
  const grey = useTheme().tokens['common-border']
  return (
    <Row style={style}>
      {ActiveStepLineColor.map((colors, index) => (
        <Segment
          key={colors[0]}
          colors={step > index ? colors : [grey]}
          start={topLeft}
          end={bottomRight}
          first={index === 0}
          last={index === ActiveStepLineColor.length - 1}
        />
      ))}
    </Row>
  )
}
