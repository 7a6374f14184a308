import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { PageStateParts } from '@/components/page/PageStateParts'

const { emptyText: Words } = PageStateParts

/** Leads from a locked person to what opens it. */
export default function MemberSearchUnlockPop() {
  const sheet = useSheetPage()
  return (
    <PopupModal {...sheet} title="解锁人脉" singleBtn okText="知道了" onOk={sheet.onClose}>
      <Words>这里将可以升级会员或购买解锁包</Words>
    </PopupModal>
  )
}
