/*
 * Turns the parameters of a route into an open pay sheet: PayCom does the selling, and
 * useSheetPage supplies what happens when it is dismissed.
 */
import { useSheetPage } from '@/components/overlay/useSheetPage'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { PayCom } from '@/page/member/pay/kind/PayCom'
import { PayComType } from '@/page/member/pay/model/payTypes'

const route = record({ type: number, target_mem_id: number, fr: text, equity_type: text, modal_id: text })

/** A pay sheet over the page that asks for it. It goes with its sheet. */
export default function MemberPayPop() {
  const { onDismiss } = useSheetPage()
  // A route without a type gets the modal with packages, so MemberPayPop?target_mem_id=3 opens
  // that one for membership 3.
  const { type = PayComType.ModalWithPackage, target_mem_id, fr, equity_type, modal_id } = useRoute(route)
  return (
    <PayCom
      type={type}
      mem_id={target_mem_id}
      fr={fr}
      equityType={equity_type}
      modal_id={modal_id}
      isOpen
      onDismiss={onDismiss}
    />
  )
}
