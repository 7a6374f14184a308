import { lazy, Suspense, useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { feedShotAsked, type SharedAsImage } from '@/page/post/actions/scriptEvents'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const AskedShotShare = lazy(() => import('@/page/post/share/AskedShotShare'))

/**
 * Stands on a page whose post and comments can be shared as pictures, by `sendShareFeedImgEmitter`. What draws them is
 * loaded when somebody first asks.
 */
export function PostShots({ feed }: { feed: FeedItem }) {
  const { react_id } = usePageContext()
  const [first, setFirst] = useState<SharedAsImage>()
  useEffect(() => {
    if (!first) return feedShotAsked.hear(shot => isSameId(shot.react_id, react_id) && setFirst(shot))
  }, [first, react_id])

  if (!first) return null
  return (
    <Suspense>
      <AskedShotShare first={first} feed={feed} />
    </Suspense>
  )
}
