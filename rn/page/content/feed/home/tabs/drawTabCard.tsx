import type { ComponentProps } from 'react'
import { type ListRenderItemInfo, useWindowDimensions } from 'react-native'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { FeedCell } from '@/page/content/feed/cards/host/FeedCell'
import { findCard } from '@/page/content/feed/cards/maps/findCard'
import { MainFeedCardMap } from '@/page/content/feed/MainFeedCardMap'
import { cardInset } from '@/page/post/cardInset'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const aside = 12

const { Frame } = makeParts(() => ({
  Frame: view({ marginTop: 0, marginHorizontal: aside, marginBottom: 12, borderRadius: 8, overflow: 'hidden' }),
}))

function TabCard({ itemProps, ...cell }: Omit<ComponentProps<typeof FeedCell>, 'feedCardMap'>) {
  // Ads know it by the other name, with what they leave free themselves.
  const window_width = useWindowDimensions().width - 2 * aside
  const ofCard = { contentWidth: window_width - 2 * cardInset, window_width, ...itemProps }
  return (
    <Frame>
      <FeedCell {...cell} feedCardMap={MainFeedCardMap} itemProps={ofCard} />
    </Frame>
  )
}

/** Draws a row as a card of its own; one that has no card is left to the list. */
export const drawTabCard = ({ item, index }: ListRenderItemInfo<FeedItem>) =>
  findCard(item, MainFeedCardMap) ? <TabCard feedData={item} index={index} /> : null
