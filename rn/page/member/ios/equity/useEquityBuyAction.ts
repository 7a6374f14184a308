import { useEffect, useRef } from 'react'
import { isIOS } from '@/core/device/isIOS'
import { equityBought } from '@/core/events/equityBought'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { askHostAll } from '@/core/host/askHost'
import { KeltoNative } from '@/core/host/KeltoNative'
import { toast } from '@/core/message/toast'
import { openSchemaThrottle } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { useIOSPay } from '@/page/member/ios/PayIOSContext'
import { useIsKelCoin } from '@/page/member/ios/useIsKelCoin'
import { useShopPurchase } from '@/page/member/ios/useShopPurchase'
import { buyWithCoins } from '@/page/member/pay/buyWithCoins'
import { PayComType } from '@/page/member/pay/model/payTypes'
import { payFailedText } from '@/page/member/pay/nativePayAction'
import { useIsGooglePlayContext } from '@/page/member/useIsGooglePlay'

/** By which `isBeingBought` knows a purchase of this right, whatever the pack. */
export const keyOfEquity = (type = '') => `ios equity ${type}`

/** Buys the chosen pack of the right in front, with coins or in the phone's shop. */
export function useEquityBuyAction() {
  const page = usePageContext()
  const { is_google_play } = useIsGooglePlayContext()
  const { dispatch, initVipCenterDetail, ...pay } = useIOSPay()
  const { is_member_info = {}, kel_coin_balance = 0, set_ios_select_equity: equity, ios_select_offer_item } = pay
  const { is_kel_coin_balance } = useIsKelCoin()
  const buy = useShopPurchase()
  const { cost, cnt = 0, product_id } = ios_select_offer_item ?? {}
  const suffices = kel_coin_balance >= (cost ?? 0)
  const key = keyOfEquity(equity?.type)

  const inFront = useRef(equity)
  useEffect(() => {
    inFront.current = equity
    return () => {
      inFront.current = undefined
    }
  }, [equity])
  /** A sheet that was opened for something else meanwhile stays. */
  const close = () => {
    if (inFront.current === equity) dispatch?.({ type: 'set-ios-select-equity', payload: { value: undefined } })
  }

  const buyForCoins = async () => {
    const equity_type = equity?.type ?? ''
    const isBought = await buyWithCoins({ key, equity_cnt: cnt, equity_type, fr: 'rn_vip_center_detail' })
    // A reply that was lost may have cost coins all the same.
    initVipCenterDetail?.()
    if (!isBought) return
    toast('购买成功')
    close()
    equityBought.send({ equity_type })
  }

  const buyCoins = async () => {
    if (!KeltoNative.iap_keliicon_pay) return toast(payFailedText)
    close()
    await askHostAll(KeltoNative.iap_keliicon_pay, page.react_id)
    kelcoinChanged.send({})
  }

  const buyInShop = async () => {
    if (await buy(key, product_id)) close()
  }

  /** Phones without a shop of their own have a sheet with other ways to pay. */
  const buyElsewhere = () => {
    close()
    const pack = { type: PayComType.ModalWithEquity, equity_type: equity?.type, fr: 'rn_vip_center_detail' }
    openSchemaThrottle(page, screenRoute('MemberPayPop', { ...pack, animation_disabled: 1, transparent: 1 }))
  }

  const buyForMoney = isIOS() || is_google_play ? buyInShop : buyElsewhere
  const kelCoinBalance = () => (suffices ? buyForCoins() : buyCoins())
  const chargeText = suffices ? is_member_info.pay_text : is_member_info.charge_text
  return {
    buy_button_text: is_kel_coin_balance ? (chargeText ?? '') : '立即购买',
    kelCoinBalance,
    buy: () => (is_kel_coin_balance ? kelCoinBalance() : buyForMoney()),
    /** Without a price nobody knows whether the coins suffice. */
    canBuy: is_kel_coin_balance ? cost !== undefined : Boolean(product_id),
    key,
  }
}
