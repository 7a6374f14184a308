/*
 * Loads the data of the membership pages into a reducer and serves it, with the derived choices,
 * the coin balance and the pay action, through `PayIOSContext`. Mounting starts the loads; news of
 * a purchase repeats those in `initVipCenterDetail`, and news about coins repeats the balance
 * alone. Reloads can overlap, so counters let only the latest one write.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useReducer, useRef, useState } from 'react'
import { equityBought } from '@/core/events/equityBought'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { membershipBought } from '@/core/events/membershipBought'
import { useBroadcast } from '@/core/events/useBroadcast'
import { visitEquityBought } from '@/core/events/visitEquityBought'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { number, text } from '@/core/record/values'
import { getWheelConfig } from '@/page/member/activity/wheel'
import {
  getEquityOfferListIos,
  getMemberInfoIOSV2,
  vipCenterInfoAction,
  vipCenterOfferAction,
} from '@/page/member/ios/iosLoaders'
import { initIOSPay, iosPayReducer, offerInFront, selectedCard } from '@/page/member/ios/iosPayReducer'
import { type IOSAction, type IOSPay, PayIOSContext } from '@/page/member/ios/PayIOSContext'
import { iosPayAction } from '@/page/member/pay/iosPayAction'
import { getKelcoinBalance } from '@/page/member/pay/payRequests'
import { isMemberInfoAction } from '@/page/member/pay/store/isMemberInfo'

interface Props {
  type: 'vip-center-v2' | 'vip-center-detail'
  children?: ReactNode
}

const route = record({ fr: text, target_mem_id: number })

/** Holds what an iPhone's page of memberships has loaded and chosen. */
export function PayContextIOSProvider({ type, children }: Props) {
  const { react_id, auth_info } = usePageContext()
  // Whoever has a membership, or had it last, comes to renew it.
  const { fr = '', target_mem_id = auth_info.mem_info?.mem_id } = useRoute(route)
  const [state, dispatch] = useReducer(iosPayReducer, initIOSPay)
  const [kel_coin_balance, setCoins] = useState<number>()

  // Numbers the balance requests. If requests 1 and 2 are both under way and 1 answers last, its
  // `mine` is 1 while the counter is 2, so the older balance is dropped.
  const coinTurn = useRef(0)
  const loadCoins = useCallback(async () => {
    coinTurn.current += 1
    const mine = coinTurn.current
    const { balance } = await getKelcoinBalance()
    // Coins that cannot be asked for are still there.
    if (mine === coinTurn.current && balance !== undefined) setCoins(balance)
  }, [])
  useBroadcast(kelcoinChanged, loadCoins)

  // The same numbering for the reload below, kept apart from `coinTurn` because a coin broadcast
  // must not void a member reload.
  const turn = useRef(0)
  const initVipCenterDetail = useCallback(() => {
    turn.current += 1
    const mine = turn.current
    const isLatest = () => mine === turn.current
    // Checked at each dispatch, not once at the start, since the answers arrive after a newer
    // reload may have begun.
    const take = (action: IOSAction) => {
      if (isLatest()) dispatch(action)
    }
    getMemberInfoIOSV2({ fr }, take)
    isMemberInfoAction({ fr }, take)
    void loadCoins()
    // Only the detail page loads the packs of rights; the effect below leaves early for the same
    // type, so the centre's info and limited offer load only on the other page.
    if (type === 'vip-center-detail') {
      getEquityOfferListIos().then(value => take({ type: 'set-ios-equity-offers', payload: { value } }))
    }
  }, [type, fr, loadCoins])

  useEffect(() => {
    initVipCenterDetail()
    getWheelConfig({ fr }, dispatch)
    if (type === 'vip-center-detail') return
    vipCenterInfoAction({ fr }, dispatch)
    vipCenterOfferAction({ fr }, dispatch)
  }, [type, fr, initVipCenterDetail])
  useBroadcast(membershipBought, initVipCenterDetail)
  useBroadcast(equityBought, initVipCenterDetail)
  useBroadcast(visitEquityBought, initVipCenterDetail)

  // The order matters: the derived card and offer come after `...state` and so replace the raw
  // choices of the same names, and `offerInFront` needs the card worked out first.
  const pay = useMemo((): IOSPay => {
    const card = selectedCard(state, target_mem_id)
    return {
      ...state,
      dispatch,
      ios_select_mem_info: card,
      select_mem_info: card,
      ios_select_offer_item: offerInFront(state, card),
      kel_coin_balance,
      initVipCenterDetail,
      // The page and the channel are bound here, so a caller hands over nothing but the product.
      payAction: ({ product_id }) => iosPayAction({ product_id, react_id, fr }),
    }
  }, [state, target_mem_id, kel_coin_balance, initVipCenterDetail, react_id, fr])

  return <PayIOSContext value={pay}>{children}</PayIOSContext>
}
