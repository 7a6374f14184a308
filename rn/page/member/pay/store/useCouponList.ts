import { useEffect } from 'react'
import { broadcastOf } from '@/core/events/broadcastOf'
import { readRecord } from '@/core/events/formatData'
import { useBroadcast } from '@/core/events/useBroadcast'
import { toJson } from '@/core/host/Json'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { coupon, type Offer } from '@/page/member/pay/model/Offer'
import { BroadcastEvent } from '@/page/member/pay/model/payTypes'
import { getCouponList } from '@/page/member/pay/payRequests'
import { askTogether } from '@/page/member/pay/store/askTogether'
import type { MemberPayDispatch } from '@/page/member/pay/store/MemberPayState'

const route = record({ fr: text })

/** The coupon page has chosen one for the offer, or taken it away. */
const couponChosen = broadcastOf({
  action: BroadcastEvent.SelectBuyVipCoupon,
  data: chosen => coupon(chosen) ?? {},
})
const couponCleared = broadcastOf({ action: BroadcastEvent.ClearBuyVipCoupon, data: readRecord })
const refreshCoupons = broadcastOf({ action: BroadcastEvent.RefreshCouponList, data: readRecord })

/** The coupons that fit an offer. */
export const fetchCouponList = (
  { mem_id, cnt, is_auto_renew, auto_renew_preferential }: Offer,
  extra?: object,
  fr = '',
  is_google_play?: number,
) => getCouponList({ mem_id, cnt, auto_renew: is_auto_renew, auto_renew_preferential, fr, is_google_play, ...extra })

interface Options {
  dispatch: MemberPayDispatch
  select_offer_item: Offer
  is_google_play?: number
}

/** Keeps the coupons of the chosen offer in the store. Google Play takes none. */
export function useCouponList({ dispatch, select_offer_item, is_google_play }: Options) {
  const { auth_info } = usePageContext()
  const { fr = '' } = useRoute(route)
  const { mem_id, cnt, cost, cost_ar, is_auto_renew, auto_renew_preferential, is_student_offer } = select_offer_item
  // By which the store tells offers apart: each of them begins without coupons.
  const offer = toJson([mem_id, cnt, cost, cost_ar, is_auto_renew, auto_renew_preferential, is_student_offer])
  const isSold = mem_id !== undefined && is_google_play === 0

  const load = useEffectEvent(async (isWanted: () => boolean) => {
    const { coupons = [] } = await askTogether(dispatch, `coupons ${offer}`, () =>
      fetchCouponList(select_offer_item, auth_info, fr, is_google_play),
    )
    if (!isWanted()) return
    dispatch({ type: 'SetCouponList', payload: coupons })
    dispatch({ type: 'SetDefUseCoupon' })
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these has coupons of its own
  useEffect(() => {
    if (!isSold) return
    let isWanted = true
    // Whoever cannot be told of coupons pays without.
    const ask = () => void load(() => isWanted).catch(() => {})
    ask()
    const stop = refreshCoupons.hear(ask)
    return () => {
      isWanted = false
      stop()
    }
  }, [isSold, offer])

  useBroadcast(couponChosen, payload => dispatch({ type: 'SetSelectCouponInfo', payload }))
  useBroadcast(couponCleared, () => dispatch({ type: 'SetSelectCouponInfo', payload: {} }))
}
