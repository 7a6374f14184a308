import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { getReqFieldsCompatibility } from '@/core/config/routeFields'
import { usePageContext } from '@/core/page/PageContext'
import { AddFriendLimitedContent } from '@/page/network/limit/AddFriendLimitedContent'

/** A membership is offered, over the page on which the member wanted to make friends. */
export default function AddFriendLimited() {
  const { req } = usePageContext()
  const sheet = useSheetPage()
  const { high_guide_scene, pay_button_text, figure } = getReqFieldsCompatibility(req, [
    'high_guide_scene',
    'pay_button_text',
    'figure',
  ])
  return (
    <PopupModal {...sheet} footer={null}>
      <AddFriendLimitedContent
        scene={high_guide_scene}
        pay_button_text={pay_button_text || undefined}
        figure={Number(figure) || 0}
        onPay={sheet.onClose}
      />
    </PopupModal>
  )
}
