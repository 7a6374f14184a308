import { useEffect } from 'react'
import { useShownInFront } from '@/core/page/useShownInFront'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { KindProps } from '@/page/member/pay/kind/PayComProps'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'

/** What lies in front while no sheet is open. */
export const thePage = ''

/**
 * The components of a page share one store: `sell` says what this one sells, when it opens and whenever nothing lies over
 * it any more.
 */
export function useSelling(modal_id: string, sell: () => void) {
  const isInFront = useMemberPay(state => state.modal_id === modal_id)
  const begin = useEffectEvent(sell)
  useEffect(() => {
    if (isInFront) begin()
  }, [isInFront])
}

/** Opens and closes a pay sheet by its `modal_id`. */
export function usePayModal({ modal_id, isOpen = false }: KindProps, sell: () => void) {
  const dispatch = useMemberPayDispatch()
  // The member centre opens one by itself.
  const visible = useShownInFront(useMemberPay(state => state.pay_com_visible[modal_id] ?? false))
  const change = (isVisible: boolean) =>
    dispatch({ type: 'ChangePayComVisible', payload: { visible: isVisible, modal_id } })

  const open = useEffectEvent(() => change(true))
  useEffect(() => {
    if (isOpen) open()
  }, [isOpen])
  useSelling(modal_id, sell)

  return {
    visible,
    hide: () => change(false),
    close() {
      ping(PingType.Click, { source: PingSource.ClosePayComIcon })
      change(false)
    },
  }
}
