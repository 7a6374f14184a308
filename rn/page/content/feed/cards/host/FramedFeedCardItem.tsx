import type { ComponentProps } from 'react'
import { useWindowDimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import type { FeedCardMap } from '@/page/content/feed/cards/frame/FeedCard'
import { FeedCell } from '@/page/content/feed/cards/host/FeedCell'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'

const framedCards: FeedCardMap = {
  style1: FeedPostCard,
  style34: Style34Card,
}

const aside = 12

const { CardFrame } = makeParts(() => ({
  CardFrame: view({ marginHorizontal: aside, borderRadius: 8, overflow: 'hidden' }),
}))

/** A post in a frame of its own, for lists of mixed rows. */
export function FramedFeedCardItem({ itemProps, ...cell }: Omit<ComponentProps<typeof FeedCell>, 'feedCardMap'>) {
  // The frame and the card keep the same distance from their edges.
  const contentWidth = useWindowDimensions().width - 4 * aside
  return (
    <CardFrame>
      <FeedCell {...cell} feedCardMap={framedCards} itemProps={{ contentWidth, ...itemProps }} />
    </CardFrame>
  )
}
