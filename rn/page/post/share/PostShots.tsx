import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { isSameId } from '@/core/util/isSameId'
import { loadLater } from '@/core/util/loadLater'
import { feedShotAsked, type SharedAsImage } from '@/page/post/actions/scriptEvents'
import type { FeedItem } from '@/page/record/feed/FeedItem'

const AskedShotShare = loadLater(() => import('@/page/post/share/AskedShotShare'))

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
  return <AskedShotShare first={first} feed={feed} />
}
