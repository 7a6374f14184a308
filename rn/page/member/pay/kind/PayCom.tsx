import { PayComByType } from '@/page/member/pay/kind/PayComByType'
import type { PayComProps } from '@/page/member/pay/kind/PayComProps'
import { useMemberPayDispatch, withMemberPayStore } from '@/page/member/pay/store/memberPayStore'
import { useLoadData } from '@/page/member/pay/store/useLoadData'

/** Sells memberships and rights, in the way that `type` names. All of a page share one store. */
export const PayCom = withMemberPayStore(function PayCom({ modal_id = '', ...props }: PayComProps) {
  const dispatch = useMemberPayDispatch()
  const loading = useLoadData({ type: props.type, dispatch, modal_id })
  return <PayComByType {...props} {...loading} modal_id={modal_id} />
})
