/*
 * Works out which payment methods can take the money for the item in front, and keeps the selected
 * method among them. The status is computed afresh from the item, balance and variables, then
 * compared with the stored one. The store runs this check after each change to a field it depends
 * on, including the selected method. A second run therefore has to return the very same state
 * object, or the checks would go on triggering each other.
 */
import { isEqual } from 'es-toolkit'
import { formatCost } from '@/core/member/formatCost'
import { getEnableAliPay, getEnableWxPay, PayMethod } from '@/page/member/pay/model/payTypes'
import { itemInFront, type MemberPayState } from '@/page/member/pay/store/MemberPayState'

type Status = MemberPayState['pay_method_status']

/** In the order in which members are offered them. */
export const payMethodsOf = ({ variables }: Pick<MemberPayState, 'variables'>) =>
  variables.default_wechat_pay === '1'
    ? [PayMethod.Wx, PayMethod.Ali, PayMethod.HuaBei, PayMethod.Balance]
    : [PayMethod.Ali, PayMethod.Wx, PayMethod.HuaBei, PayMethod.Balance]

/**
 * Falls back to Ali even when no status is true, so a method is selected before the first check
 * has run.
 */
export const firstAllowed = (state: MemberPayState, status: Status = state.pay_method_status) =>
  payMethodsOf(state).find(method => status[method]) ?? PayMethod.Ali

function statusOf(state: MemberPayState): Status {
  const item = itemInFront(state)
  const { cost = 0, is_auto_renew } = item
  const hasPlans = 'hb_fq_list' in item && Boolean(item.hb_fq_list?.length)
  // The balance has to exceed the cost: 30 does not pay for 30, but 30.01 does. Instalments need
  // plans on the item and no renewal.
  return {
    [PayMethod.Balance]: !is_auto_renew && state.balance > cost,
    [PayMethod.Wx]: getEnableWxPay({ count: formatCost(item) }),
    [PayMethod.Ali]: getEnableAliPay(),
    [PayMethod.HuaBei]: (hasPlans && !is_auto_renew) || undefined,
  }
}

/** Which methods take the money for what is in front. One that no longer does gives way to the first that does. */
export function checkPayMethod(state: MemberPayState): MemberPayState {
  const status = statusOf(state)
  // Keeping the old record when the values are equal lets the identity test below return `state`
  // itself.
  const pay_method_status = isEqual(status, state.pay_method_status) ? state.pay_method_status : status
  const select_pay_method = status[state.select_pay_method] ? state.select_pay_method : firstAllowed(state, status)
  return pay_method_status === state.pay_method_status && select_pay_method === state.select_pay_method
    ? state
    : { ...state, pay_method_status, select_pay_method }
}
