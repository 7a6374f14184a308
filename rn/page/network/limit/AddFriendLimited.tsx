/*
 * Reads the scene, the button text and a figure from the route and shows the offer for them in a
 * modal without a footer. useSheetPage supplies the props of the modal, and its onClose also runs
 * when the member goes on to pay.
 */
import { PopupModal } from '@/components/overlay/PopupModal'
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { AddFriendLimitedContent } from '@/page/network/limit/AddFriendLimitedContent'

const route = record({ high_guide_scene: text, pay_button_text: text, figure: number })

/** A membership is offered, over the page on which the member wanted to make friends. */
export default function AddFriendLimited() {
  const sheet = useSheetPage()
  // An empty button text is later passed on as undefined, so that the default of the content
  // applies.
  const { high_guide_scene, pay_button_text, figure = 0 } = useRoute(route)
  return (
    <PopupModal {...sheet} footer={null}>
      <AddFriendLimitedContent
        scene={high_guide_scene}
        pay_button_text={pay_button_text || undefined}
        figure={figure}
        onPay={sheet.onClose}
      />
    </PopupModal>
  )
}
