/*
 * Draws a skeleton in the frame of a real card, centred in the width of one slide, with presses
 * disabled.
 */
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { CardSkeleton } from '@/components/skeleton/CardSkeleton'
import { CardWrapper } from '@/page/recruit/slide/slideCardParts'

interface Props {
  /** From one slide to the next. */
  slideGap: number
  /**
   * Both sizes come already divided by `scaleRatio`, so the skeleton is as large as a card beside
   * the middle one, not as the middle one.
   */
  smallCardWidth: number
  smallCardHeight: number
}

const { Slide } = makeParts(() => ({ Slide: view({ alignSelf: 'center', alignItems: 'center' }) }))

/** Stands there while the talents load. */
export const TalentSlidePlaceholder = ({ slideGap, smallCardWidth, smallCardHeight }: Props) => (
  <Slide style={{ width: slideGap, height: smallCardHeight + 50 }}>
    <CardWrapper disabled activeOpacity={1} style={{ width: smallCardWidth, height: smallCardHeight }}>
      <CardSkeleton dataFetching type="card" />
    </CardWrapper>
  </Slide>
)
