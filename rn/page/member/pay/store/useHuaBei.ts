/*
 * Keeps the list of instalment plans for the chosen offer and marks the one that is selected. The
 * plans that come with the offer show first, and the server's answer for this offer and coupon
 * replaces them. The selection itself lives in the store, so choosing or dropping a plan goes
 * through dispatch.
 */
import { isEqual } from 'es-toolkit'
import { useEffect, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import type { Coupon, HuabeiPlan, Offer } from '@/page/member/pay/model/Offer'
import { getHuabeiList } from '@/page/member/pay/payRequests'
import type { MemberPayDispatch } from '@/page/member/pay/store/MemberPayState'

interface Options {
  dispatch: MemberPayDispatch
  select_offer_item: Offer
  select_coupon_info: Coupon
  select_hua_bei?: HuabeiPlan
}

/**
 * One shared array: a new [] on each render would count as a changed dependency and run the effect
 * again without end.
 */
const none: HuabeiPlan[] = []

/** The instalments in which the chosen offer can be paid. The coupon changes them. */
export function useHuaBei({ dispatch, select_offer_item, select_coupon_info, select_hua_bei }: Options) {
  const { auth_info } = usePageContext()
  const { cnt, mem_id, is_auto_renew, hb_fq_list: offered = none } = select_offer_item
  const { id: coupon_id = '' } = select_coupon_info
  const [plans, setPlans] = useState(offered)

  const take = useEffectEvent((list: HuabeiPlan[]) => {
    setPlans(list)
    // Compared by content, since a new answer brings new objects even for the same plan.
    const isThere = list.some(plan => isEqual(plan, select_hua_bei))
    if (select_hua_bei && !isThere) dispatch({ type: 'SetSelectHuaBei', payload: undefined })
  })

  useEffect(() => {
    let isWanted = true
    setPlans(offered)
    if (offered.length === 0) return
    getHuabeiList({ cnt, mem_id, is_auto_renew, coupon_id, ...auth_info }).then(
      ({ hb_fq_list = [] }) => isWanted && take(hb_fq_list),
      () => {},
    )
    return () => {
      // An answer that comes after the offer or coupon has changed is ignored.
      isWanted = false
    }
  }, [cnt, mem_id, is_auto_renew, coupon_id, offered, auth_info])

  return {
    select_hua_bei,
    hb_fq_list: plans.map(plan => ({ ...plan, selected: isEqual(plan, select_hua_bei) })),
    selectHuabei: (plan: HuabeiPlan) => dispatch({ type: 'SetSelectHuaBei', payload: plan }),
    changeVisible: (visible = false) => dispatch({ type: 'ChangePayMethodModalVisible', payload: visible }),
  }
}
