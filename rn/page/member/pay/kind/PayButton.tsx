/*
 * Opens a sheet by way of the store: the tap marks `modal_id` as visible, which mounts `Offers`,
 * and that loads what the sheet sells. The sheet stays mounted while it closes and is taken away
 * once it has gone.
 */
import { useState } from 'react'
import { Button } from '@/components/button/Button'
import PackageModal from '@/page/member/pay/kind/PackageModal'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { useLoadData } from '@/page/member/pay/store/useLoadData'

/** A button that sells memberships in a sheet over its page. Their offers are asked for at the tap. */
export default function PayButton(props: KindProps) {
  const { modal_id, onDismiss } = props
  const dispatch = useMemberPayDispatch()
  const visible = useMemberPay(state => state.pay_com_visible[modal_id] ?? false)
  const [isMounted, setMounted] = useState(visible)
  // Setting state while rendering makes React render again at once, and `!isMounted` ends the
  // loop. There is no counterpart for hiding, because the sheet has to live on until it is
  // dismissed.
  if (visible && !isMounted) setMounted(true)

  return (
    <>
      <Button
        type="button_l_block_gold_round"
        onClick={() => dispatch({ type: 'ChangePayComVisible', payload: { visible: true, modal_id } })}
      >
        立即开通
      </Button>
      {isMounted ? (
        <Offers
          {...props}
          onDismiss={() => {
            // The store must say hidden by now, or the line above would mount the sheet again.
            setMounted(false)
            onDismiss?.()
          }}
        />
      ) : null}
    </>
  )
}

function Offers(props: KindProps) {
  const dispatch = useMemberPayDispatch()
  // Spread after the props below, so the sheet follows this load and not that of the button.
  const loading = useLoadData({ type: PayComType.ModalWithPackage, dispatch, modal_id: props.modal_id })
  return <PackageModal {...props} {...loading} />
}
