import { isEqual, omit } from 'es-toolkit'
import { reaction } from 'mobx'
import { type FunctionComponent, memo, useEffect, useState } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import type { ExtraFeedInfo } from '@/page/post/FeedCard'
import type { FeedItem } from '@/page/record/feed/FeedItem'
import { getPostBlock } from '@/page/record/feed/getPostBlock'

interface Props {
  feedData: FeedItem
  position?: number
  extraFeedInfo?: ExtraFeedInfo
}

/** A new place in the list, or new words of the list about itself, change nothing that can be seen. */
const lookOf = (props: Props) => omit(props, ['position', 'extraFeedInfo'])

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

/** The card, drawn again only when its post or its look has changed, or what `alsoFor` reads. */
export function drawnForNews<P extends Props>(PostCard: FunctionComponent<P>, alsoFor?: (props: P) => unknown) {
  const isSame = (before: P, after: P) =>
    alsoFor?.(before) === alsoFor?.(after) && isEqual(lookOf(before), lookOf(after))
  const Card = memo(PostCard, isSame) as FunctionComponent<P>
  return (props: P) => <Card {...props} feedData={useDrawnRecord(props.feedData)} />
}
