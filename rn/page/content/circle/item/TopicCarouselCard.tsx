/*
 * Hands the topics of a feed item to the shared carousel, together with the circle from the
 * context and whether the frame is shown.
 */
import { use } from 'react'
import { useIsShown } from '@/components/carousel/useIsShown'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { record } from '@/core/record/record'
import { listOf } from '@/core/record/values'
import { CardPlaceContext, type CircleCardProps } from '@/page/content/circle/item/CardPlace'
import { cardTopic } from '@/page/content/circle/item/cardTopic'
import { TopicCardCarousel } from '@/page/content/topic/piece/TopicCardCarousel'

const shape = record({ topics: listOf(cardTopic) })
const { Frame } = makeParts(() => ({ Frame: view({ marginHorizontal: 12 }) }))
/**
 * Made once outside of the component, so the carousel gets the same object on every render.
 */
const rounded = { boxStyle: { borderRadius: 8 } }

/** Topics of the circle that take turns. */
export function TopicCarouselCard({ feedData }: CircleCardProps) {
  const { webcid, circle_type, publishGossip } = use(CardPlaceContext)
  // Inside the component this `view` hides the imported part maker; it is the ref of the frame.
  const { view, isShown } = useIsShown()
  // A `circle_type` of '3' is passed as 3; one that is lacking, zero or no number becomes
  // undefined.
  return (
    <Frame ref={view}>
      <TopicCardCarousel
        data={shape(feedData)?.topics}
        autoplayTimeout={10}
        webcid={webcid}
        topicCardVisible={isShown}
        circle_type={Number(circle_type) || undefined}
        publishGossip={publishGossip}
        customStyle={rounded}
      />
    </Frame>
  )
}
