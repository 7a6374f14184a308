import { type ReactNode, useCallback, useEffect, useMemo, useReducer, useState } from 'react'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { getWheelConfig } from '@/page/member/activity/wheel'
import { getMemberInfoIOSV2, vipCenterInfoAction, vipCenterOfferAction } from '@/page/member/ios/iosLoaders'
import {
  type IOSAction,
  type IOSPay,
  type IOSPayState,
  type IOSValues,
  PayIOSContext,
} from '@/page/member/ios/PayIOSContext'
import { iosPayAction } from '@/page/member/pay/iosPayAction'
import { getKelcoinBalance } from '@/page/member/pay/payRequests'
import { isMemberInfoAction } from '@/page/member/pay/store/isMemberInfo'

interface Props {
  type: 'vip-center-v2' | 'vip-center-detail'
  children?: ReactNode
}

const fields = {
  'set-member-info-ios-v2': 'member_info_ios_v2',
  'set-vip-center-info': 'vip_center_info',
  'set-vip-center-offer': 'vip_center_offer',
  'set-ios-select-mem-info': 'ios_select_mem_info',
  'set-ios-select-equity': 'set_ios_select_equity',
  'set-is-member-info': 'is_member_info',
  'set-single-pay-info': 'single_pay_info',
  'set-single-pay-info-v2': 'single_pay_info_v2',
  'set-try-member': 'try_member',
  'set-static': 'STATIC',
} satisfies Record<keyof IOSValues, keyof IOSPayState>

const reduce = (state: IOSPayState, { type, payload }: IOSAction): IOSPayState => ({
  ...state,
  [fields[type]]: payload.value,
})

const route = record({ fr: text })

/** Holds what an iPhone's page of memberships has loaded and chosen. */
export function PayContextIOSProvider({ type, children }: Props) {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  const [state, dispatch] = useReducer(reduce, {})
  const [kel_coin_balance, setCoins] = useState<number>()

  const initVipCenterDetail = useCallback(() => {
    isMemberInfoAction({ fr }, dispatch)
    getMemberInfoIOSV2({ fr }, dispatch)
    getKelcoinBalance().then(({ balance }) => setCoins(balance))
  }, [fr])

  useEffect(() => {
    initVipCenterDetail()
    getWheelConfig({ fr }, dispatch)
    if (type === 'vip-center-detail') return
    vipCenterInfoAction({ fr }, dispatch)
    vipCenterOfferAction({ fr }, dispatch)
  }, [type, fr, initVipCenterDetail])

  const pay = useMemo((): IOSPay => {
    const card = state.ios_select_mem_info ?? state.member_info_ios_v2?.mem_info?.[0]
    return {
      ...state,
      dispatch,
      ios_select_mem_info: card,
      select_mem_info: card,
      ios_select_offer_item: card?.offer?.[0],
      kel_coin_balance,
      initVipCenterDetail,
      payAction: ({ product_id }) => iosPayAction({ product_id, react_id, fr }),
    }
  }, [state, kel_coin_balance, initVipCenterDetail, react_id, fr])

  return <PayIOSContext value={pay}>{children}</PayIOSContext>
}
