/*
 * Waits until the header of the post has loaded, then asks a store of its own whether the guide is
 * still due and shows it if so. Hiding it goes through the same store call as showing it, with
 * false.
 */
import { when } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import type { GossipDetailStore } from '@/page/content/anonymous/detail/GossipDetailStore'
import { shareWish } from '@/page/content/circle/wish/shareWish'
import { WishGuide } from '@/page/content/circle/wish/WishGuide'
import { PublishWishGuideStore } from '@/page/content/publish/sheet/PublishWishGuideStore'

interface Props {
  detailStore: GossipDetailStore
}

/** Who comes to a wish that a friend has shared learns once what makes wishes rise. */
const SharedWishGuide = observer(function SharedWishGuide({ detailStore }: Props) {
  const { react_id, auth_info } = usePageContext()
  const { u = '' } = auth_info
  const [wishStore] = useState(() => new PublishWishGuideStore())
  // `when` runs its second function at most once, and at once if the header is there already. It
  // returns its disposer, which React calls on unmounting, so a page left early stops waiting. A
  // failed load leaves the wait in place.
  useEffect(
    () =>
      when(
        () => detailStore.headerLoaderStatus === 'success',
        async () => {
          // A post outside the activity, or without `combo_info`, ends here before the check is
          // made.
          if (!detailStore.gossipData.combo_info?.in_intern_wish_activity) return
          // With a storage that cannot be read it might come each time.
          if (!(await wishStore.checkAddWishGuide(u).catch(() => true))) wishStore.setShowPublishWishGuide(true, u)
        },
      ),
    [detailStore, wishStore, u],
  )
  if (!wishStore.showPublishWishGuide) return null
  return (
    <WishGuide
      onShare={() => shareWish(react_id, detailStore.gossipData)}
      onHide={() => wishStore.setShowPublishWishGuide(false, u)}
    />
  )
})

export default SharedWishGuide
