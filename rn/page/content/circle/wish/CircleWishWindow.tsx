import { observer } from 'mobx-react-lite'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import type { OpenWishCardStore } from '@/page/content/circle/wish/OpenWishCardStore'
import { WishWriter } from '@/page/content/circle/wish/WishWriter'
import { internCircle } from '@/page/content/record/circle/CircleEntrance'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

interface Props {
  store: OpenWishCardStore
  /** The circle that is shown. */
  webcid: number | string
  onPublished: (wish: Gossip) => void
}

/** Over the page of a circle: invites the member to wish for something, where the circle has a campaign. */
export const CircleWishWindow = observer(function CircleWishWindow({ store, webcid, onPublished }: Props) {
  const { react_id } = usePageContext()
  const isIntern = String(webcid) === internCircle
  const close = () => store.setShowPublishWishModal(false)
  const openOtherWishes = () => {
    close()
    openSchemaThrottle(react_id, screenRoute('WishCardListPage', isIntern ? { isComboCircle: 1 } : { webcid }))
  }
  return (
    <WishWriter
      store={store}
      userInfo={store.userInfo}
      webcid={webcid}
      visible={store.showPublishWishModal}
      onClose={close}
      onPublished={wish => {
        close()
        onPublished(wish)
      }}
      openOtherWishes={openOtherWishes}
      hasGuide={isIntern && store.isActive}
    />
  )
})
