/*
 * Asks for the popup of the member centre, keeps the answer in the store and, where it is to be
 * shown, opens the pay component with that one right chosen. The answer is first reshaped into a
 * pack. The caller hears how it went through onLoaded or onFailed.
 */
import { isIOS } from '@/core/device/isIOS'
import type { EquityItem } from '@/page/member/pay/model/Offer'
import { getVipCenterPopup, type VipCenterPopup } from '@/page/member/pay/payRequests'
import type { Handler } from '@/page/member/pay/store/MemberPayState'

/** The right that the member centre offers, as a pack. */
export function packOf({ payment = {}, equity_info = {} }: VipCenterPopup): EquityItem {
  const { cnt = 0 } = payment
  const cost = payment.cost ?? equity_info.current_price ?? 0
  const desc = equity_info.description ?? ''
  // An empty title falls back to count and unit, so cnt 3 with unit "x" reads "3x".
  return {
    cost,
    cost_ar: cost,
    title: equity_info.title || `${cnt}${equity_info.unit ?? ''}`,
    cnt,
    desc,
    desc_ios: desc,
    promo_subscript: equity_info.discount_tag ?? '',
    light_reward_desc: '',
    product_id: (isIOS() ? payment.product_id_ios : payment.product_id_google) ?? '',
    is_auto_renew: 0,
  }
}

export const refreshVipCenterPopup: Handler<'RefreshVipCenterPopup'> =
  (state, { auth_info, fr, is_google_play, modal_id, onLoaded, onFailed }) =>
  (dispatch, getState) => {
    const load = async () => {
      const popup = await getVipCenterPopup({ ...auth_info, fr, is_google_play })
      await dispatch({ type: 'InitVipCenterPopup', payload: Object.keys(popup).length > 0 ? popup : null })
      const equity_type = popup.payment?.equity_type
      // Leaving here is no failure: the popup is stored already and onLoaded still follows.
      if (popup.show_popup !== 1 || !equity_type) return
      dispatch({ type: 'ChangePayComVisible', payload: { visible: true, modal_id } })
      await dispatch({ type: 'SetSingleEquityItem', payload: { equity_type, item: packOf(popup) } })
    }
    load().then(
      () => onLoaded?.(getState()),
      () => onFailed?.(),
    )
    return state
  }
