/*
 * Draws the picture sharer for a post and hands it the early request.
 */
import { useEffect } from 'react'
import { feedShotAsked, type SharedAsImage } from '@/page/content/feed/actions/scriptEvents'
import type { FeedItem } from '@/page/content/feed/model/FeedItem'
import { FeedShotShare } from '@/page/content/feed/pages/share/FeedShotShare'

interface Props {
  /** It was asked for before anybody could hear. */
  first: SharedAsImage
  feed: FeedItem
}

export default function AskedShotShare({ first, feed }: Props) {
  // React runs a child's effects before its parent's, so FeedShotShare already listens when this
  // sends.
  useEffect(() => feedShotAsked.send(first), [first])
  return <FeedShotShare feed={feed} />
}
