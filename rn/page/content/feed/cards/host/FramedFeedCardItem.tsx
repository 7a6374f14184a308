import type { ComponentProps } from 'react'
import { useWindowDimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { Style34Card } from '@/page/content/feed/cards/content/Style34Card'
import { FeedCell } from '@/page/content/feed/cards/host/FeedCell'
import { FeedPostCard } from '@/page/content/feed/cards/post/FeedPostCard'
import { cardInset } from '@/page/post/cardInset'
import type { FeedCardMap } from '@/page/post/FeedCard'

const framedCards: FeedCardMap = {
  style1: FeedPostCard,
  style34: Style34Card,
}

const aside = 12

// What the cards themselves keep free at both sides of their pictures.
const besidePost = 2 * cardInset
const besideBody = 48

const { CardFrame } = makeParts(() => ({
  CardFrame: view({ marginHorizontal: aside, borderRadius: 8, overflow: 'hidden' }),
}))

/** A post in a frame of its own, for lists of mixed rows. */
export function FramedFeedCardItem({ itemProps, ...cell }: Omit<ComponentProps<typeof FeedCell>, 'feedCardMap'>) {
  const { width } = useWindowDimensions()
  const contentWidth = width - 2 * aside - ('style1' in cell.feedData ? besidePost : besideBody)
  const ofCard = { contentWidth, ...itemProps }
  return (
    <CardFrame>
      <FeedCell {...cell} feedCardMap={framedCards} itemProps={ofCard} />
    </CardFrame>
  )
}
