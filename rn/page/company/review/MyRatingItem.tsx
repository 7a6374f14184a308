/*
 * Draws one rating of the member's own as a card, with room below the post for whatever the caller
 * passes as children.
 */
import { memo, type ReactNode } from 'react'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { reviewCards } from '@/page/company/review/reviewRows'
import { FeedRow } from '@/page/content/feed/list/FeedRow'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { isGossip } from '@/page/record/feed/getCardType'

interface Props {
  data: FeedItem
  index: number
  /** Below the post. */
  children?: ReactNode
}

const { Box } = makeParts(tokens => ({
  Box: view({ overflow: 'hidden', marginBottom: 12, borderRadius: 14, backgroundColor: tokens['bg-card'] }),
}))

/**
 * Made once, outside of the component, so that FeedRow gets the same objects at each render.
 */
const info = { tab: 'my_ratings_page', page_belong: 'my_ratings_page' }
const noRef = () => {}

/** A rating of the member's own. */
export const MyRatingItem = memo(function MyRatingItem({ data, index, children }: Props) {
  // An item that is neither styled nor gossip draws nothing, and its children go with it.
  if (!data.style1 && !isGossip(data)) return null
  return (
    <Box>
      <FeedRow row={data} index={index} cellRef={noRef} feedCardMap={reviewCards} extraFeedInfo={info} />
      {children}
    </Box>
  )
})
