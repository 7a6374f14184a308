import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { afterSheet } from '@/core/message/afterSheet'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import type { OpenWishCardStore } from '@/page/content/circle/wish/OpenWishCardStore'
import { PublishWishModal } from '@/page/content/circle/wish/PublishWishModal'
import { shareWish } from '@/page/content/circle/wish/shareWish'
import { WishGuide } from '@/page/content/circle/wish/WishGuide'
import type { WishIdentities } from '@/page/content/circle/wish/wishIdentities'
import type { Gossip } from '@/page/record/gossip/Gossip'

/** What both stores of wishes know. */
type WishStore = Pick<
  OpenWishCardStore,
  'cardCover' | 'wishContent' | 'showPublishWishGuide' | 'checkShowPublishWishGuide' | 'setShowPublishWishGuide'
>

interface Props {
  store: WishStore
  userInfo?: WishIdentities
  webcid: number | string
  visible: boolean
  onClose: () => void
  onPublished: (wish: Gossip) => void
  openOtherWishes?: () => void
  /** Friends can help the wish to a prize. */
  hasGuide: boolean
}

/** The window in which a wish is written, and the guide that follows the first one. */
export const WishWriter = observer(function WishWriter({ store, hasGuide, onPublished, ...modal }: Props) {
  const { react_id, auth_info } = usePageContext()
  const { u = '' } = auth_info
  const [published, setPublished] = useState<Gossip>()

  const follow = async (wish: Gossip) => {
    setPublished(wish)
    toast('许愿成功')
    onPublished(wish)
    if (!hasGuide) return
    // With a storage that cannot be read it might come each time.
    const isKnown = await store.checkShowPublishWishGuide(u).catch(() => true)
    if (!isKnown) afterSheet(() => store.setShowPublishWishGuide(true, u))
  }
  return (
    <>
      <PublishWishModal {...modal} cover={store.cardCover} wishContent={store.wishContent} onPublished={follow} />
      {store.showPublishWishGuide ? (
        <WishGuide
          onShare={() => shareWish(react_id, published)}
          onHide={() => store.setShowPublishWishGuide(false, u)}
        />
      ) : null}
    </>
  )
})
