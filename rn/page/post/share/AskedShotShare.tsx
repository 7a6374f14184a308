/*
 * Mounts the picture sharing of a post and repeats the request that caused it to be loaded, so
 * that the first request isn't lost.
 */
import { useEffect } from 'react'
import { feedShotAsked, type SharedAsImage } from '@/page/post/actions/scriptEvents'
import { FeedShotShare } from '@/page/post/share/FeedShotShare'
import type { FeedItem } from '@/page/record/feed/FeedItem'

interface Props {
  /** It was asked for before anybody could hear. */
  first: SharedAsImage
  feed: FeedItem
}

export default function AskedShotShare({ first, feed }: Props) {
  // React runs the effects of children first, so whatever `FeedShotShare` sets up in its own
  // effects is there before this sends.
  useEffect(() => feedShotAsked.send(first), [first])
  return <FeedShotShare feed={feed} />
}
