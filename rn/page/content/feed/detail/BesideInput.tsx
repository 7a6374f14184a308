/*
 * Shows at most one control beside the comment input, and nothing until the header has loaded. A
 * chat entry goes before the gift icon, so a post with `goto_im` shows no gift even if gifts are
 * supported.
 */
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { getCacheData } from '@/core/storage/hostStorage'
import type { FeedDetailStore } from '@/page/content/feed/detail/FeedDetailStore'
import { DetailGiftIcon } from '@/page/growth/DetailGiftIcon'
import { DetailChatEntry } from '@/page/network/DetailChatEntry'

interface Props {
  detailStore: FeedDetailStore
  onGift: (chosen: { scene: string }) => void
}

/** What else a reader can do for the author: write to them, where they want it, or give a gift. */
export const BesideInput = observer(function BesideInput({ detailStore, onGift }: Props) {
  const { feed, authorId, headerLoaderStatus, supportGift } = detailStore
  const [showGiftAnimate, setShowGiftAnimate] = useState(true)
  useEffect(() => {
    // The animation is on from the start and goes off only when the stored record has `finish`
    // equal to 1; a missing record leaves it on.
    getCacheData<{ finish?: number }>('GiftAnimate').then(seen => seen?.finish === 1 && setShowGiftAnimate(false))
  }, [])

  if (headerLoaderStatus !== 'success') return null
  if (feed.style1?.goto_im)
    return <DetailChatEntry userId={authorId} contentId={feed.id} beforeOpenIm={detailStore.getMid} />
  const clickGiftIcon = (scene: string) => onGift({ scene })
  return supportGift ? <DetailGiftIcon showAnimate={showGiftAnimate} callback={clickGiftIcon} /> : null
})
