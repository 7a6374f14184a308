/*
 * Shows the completion as a number that climbs beside a bar that fills. When animation is allowed,
 * the grade's rate goes to `addRate`; the hook then moves the number and tells how long the climb
 * takes, which becomes the bar's duration.
 */
import { useEffect } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { CompletionGrade } from '@/page/person/createProp'
import { CompletionProgressBar } from '@/page/profile/progress/CompletionProgressBar'
import {
  barWidth,
  TaskCardTitleRight,
  TaskCardTitleWidth,
  TitleBlueTextRight,
  TitleBlueTextWidth,
} from '@/page/profile/progress/progressMeasures'
import { useRisingRate } from '@/page/profile/progress/useRisingRate'

interface Props {
  grade: CompletionGrade
  skinName?: string
  /** Number and bar rise from then on. */
  canStartAnimation: boolean
}

const { Row, Title, Rate } = makeParts(tokens => ({
  Row: view({ flexDirection: 'row', alignItems: 'center', height: 22 }),
  Title: text({
    width: TaskCardTitleWidth,
    marginRight: TaskCardTitleRight,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 22,
    color: tokens['common-primary'],
  }),
  Rate: text({
    width: TitleBlueTextWidth,
    marginRight: TitleBlueTextRight,
    fontSize: 16,
    fontWeight: '600',
    lineHeight: 22,
    color: tokens['common-blue'],
  }),
}))

/** Draws itself anew for each percent, and nothing around it. */
export function ProgressTitle({ grade, skinName, canStartAnimation }: Props) {
  // From 60 to 80 the number goes on and takes 400 ms; from 80 to 60 it starts over at 0 and takes
  // 1200. The bar's props stay the same while it counts, so the memoised bar is not drawn again at
  // each step.
  const { completion_rate_dynamic, curIncreaseRateGap, addRate } = useRisingRate()
  // Fractions are cut, not rounded, so 99.6 shows as 99 and only a full rate reads 100.
  const rate = Math.min(100, Math.max(0, Math.trunc(grade.completion_rate)))
  // biome-ignore lint/correctness/useExhaustiveDependencies: what is shown by then is where it goes on from
  useEffect(() => {
    // A number that was too high begins anew.
    if (canStartAnimation) addRate(rate, rate < completion_rate_dynamic)
  }, [canStartAnimation, rate])

  // `addRate` does nothing for 100 while the number is at 0, so the full rate has to be written
  // here. The gap then stays 0, and the bar falls back to its own default duration.
  const isTaskAlwaysComplete = rate === 100 && completion_rate_dynamic === 0
  return (
    <Row>
      <Title numberOfLines={1}>资料完善度</Title>
      <Rate numberOfLines={1}>{`${isTaskAlwaysComplete ? 100 : completion_rate_dynamic}%`}</Rate>
      <CompletionProgressBar
        barWidth={barWidth}
        grade={grade}
        skinName={skinName}
        canStartAnimation={canStartAnimation}
        animationDuration={curIncreaseRateGap > 0 ? curIncreaseRateGap : undefined}
      />
    </Row>
  )
}
