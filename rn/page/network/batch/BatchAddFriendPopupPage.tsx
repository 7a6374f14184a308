import { useSheetPage } from '@/components/overlay/useSheetPage'
import { BatchAddFriendPopup } from '@/page/network/batch/BatchAddFriendPopup'
import { useBatchAddList } from '@/page/network/batch/batchAddFriend'

/** The popup alone, over whatever page the host shows. */
export default function BatchAddFriendPopupPage() {
  const { data, init, loadData } = useBatchAddList()
  const sheet = useSheetPage()
  return <BatchAddFriendPopup {...data} {...sheet} init={init} onRetry={loadData} />
}
