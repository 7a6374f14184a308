/*
 * Connects the store of the wish campaign to WishWriter, which does the writing. The store decides
 * whether the window is wanted and for which circle; closing writes back to it. Once a wish is
 * published, the window closes and the post is broadcast under this page's react_id.
 */
import { observer } from 'mobx-react-lite'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useShownInFront } from '@/core/page/useShownInFront'
import type { OpenWishCardStore } from '@/page/content/circle/wish/OpenWishCardStore'
import { WishWriter } from '@/page/content/circle/wish/WishWriter'
import { broadcastCircleGossipPublished } from '@/page/content/publish/queue/broadcastCircleGossipPublished'
import { internCircle } from '@/page/record/circle/CircleEntrance'

/** Over the page of a circle: invites the member to wish for something, where the circle has a campaign. */
export const CircleWishWindow = observer(function CircleWishWindow({ store }: { store: OpenWishCardStore }) {
  const { react_id } = usePageContext()
  // Taken once for each drawing, so onPublished can compare the circle it was made for with the
  // one the store holds when the answer comes.
  const { webcid } = store
  const visible = useShownInFront(store.showPublishWishModal)
  const isIntern = webcid === internCircle
  const close = () => store.setShowPublishWishModal(false)
  const openOtherWishes = () => {
    close()
    // The intern circle is asked for by a flag, all others by their webcid.
    openSchemaThrottle(react_id, screenRoute('WishCardListPage', isIntern ? { isComboCircle: 1 } : { webcid }))
  }
  return (
    <WishWriter
      store={store}
      userInfo={store.userInfo}
      webcid={webcid}
      visible={visible}
      onClose={close}
      onPublished={gossip => {
        // Another circle may be shown by now.
        if (store.webcid !== webcid) return
        close()
        broadcastCircleGossipPublished({ result: 'ok', gossip }, react_id)
      }}
      openOtherWishes={openOtherWishes}
      hasGuide={isIntern && store.isActive}
    />
  )
})
