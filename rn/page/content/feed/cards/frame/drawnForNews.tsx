import { isEqual } from 'es-toolkit'
import { reaction } from 'mobx'
import { type ComponentType, memo, useEffect, useState } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import type { ExtraFeedInfo } from '@/page/content/post/FeedCard'
import type { FeedItem } from '@/page/content/record/feed/FeedItem'
import { getPostBlock } from '@/page/content/record/feed/getPostBlock'

interface Props {
  feedData: FeedItem
  position?: number
  extraFeedInfo?: ExtraFeedInfo
}

/** A new place in the list, or new words of the list about itself, change nothing that can be seen. Another tab does. */
const lookOf = ({ position, extraFeedInfo, ...look }: Props) => ({ ...look, tab: extraFeedInfo?.profileFeedTab })

/** A newer record that says the same is drawn only once it changes: the list changes no other. */
function useDrawnRecord(newest: FeedItem) {
  const [drawn, draw] = useState(newest)
  useEffect(() => {
    if (drawn === newest) return
    const block = newest.style44 ?? getPostBlock(newest)
    return reaction(
      () => [watchRecord(newest), block && watchRecord(block)],
      () => draw(newest),
    )
  }, [drawn, newest])
  return isEqual(drawn, newest) ? drawn : newest
}

/** The card, drawn again only when its post or its look has changed. */
export function drawnForNews<P extends Props>(PostCard: ComponentType<P>) {
  const Card = memo(PostCard, (before, after) => isEqual(lookOf(before), lookOf(after))) as unknown as ComponentType<P>
  return (props: P) => <Card {...props} feedData={useDrawnRecord(props.feedData)} />
}
