/*
 * Reads the chosen offer or pack from the store and sells it in one of three ways: by an order, in
 * the app's shop, or for coins. `buy` is the way in: it turns away a purchase under way, then
 * sends the pings and the busy signal around `pay`, which picks the way. One key made from the
 * order ties these steps together, so that the same purchase is recognised wherever it is asked
 * about.
 */
import { shallowEqual, useStore } from 'react-redux'
import { isIOS } from '@/core/device/isIOS'
import { equityBought } from '@/core/events/equityBought'
import { kelcoinChanged } from '@/core/events/kelcoinChanged'
import { useBroadcast } from '@/core/events/useBroadcast'
import { KeltoNative } from '@/core/host/KeltoNative'
import { usePageContext } from '@/core/page/PageContext'
import { pageTrackOf } from '@/core/page/PageTrack'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'
import { buyInShop, buyMembership, isBeingBought } from '@/page/member/pay/buyMembership'
import { buyWithCoins } from '@/page/member/pay/buyWithCoins'
import { PingSource, PingType, ping } from '@/page/member/pay/model/payPings'
import { equityPay, toPay } from '@/page/member/pay/payRequests'
import { placeOrder } from '@/page/member/pay/placeOrder'
import {
  costsCoins,
  isSoldInShop,
  itemInFront,
  type MemberPayState,
  priceInFront,
} from '@/page/member/pay/store/MemberPayState'
import { useMemberPay, useMemberPayDispatch } from '@/page/member/pay/store/memberPayStore'
import { keyOfOrder, orderOf } from '@/page/member/pay/store/orderOf'

const route = record({ fr: text })

/**
 * Each triple is in the order in which `buy` takes it apart: before, success, error.
 */
const sources = {
  membership: [PingSource.BeforeOrder, PingSource.PaySuccess, PingSource.PayError],
  equity: [PingSource.BeforeEquityOrder, PingSource.PayEquitySuccess, PingSource.PayEquityError],
} as const

export interface PurchaseOptions {
  modal_id?: string
  onPaySuccess?: () => void
  /** From the tap to its end: until then the sheet takes no other choice. */
  onBusy?: (isBusy: boolean) => void
}

/** Sells what is chosen in the store. Its reader is an observer. */
export function usePurchase({ modal_id = '', onPaySuccess, onBusy }: PurchaseOptions) {
  const { react_id } = usePageContext()
  const { fr = '' } = useRoute(route)
  const store = useStore<MemberPayState>()
  const dispatch = useMemberPayDispatch()
  const isEquity = useMemberPay(state => state.pay_offer_type === 'equity')
  // Compared field by field, so an order rebuilt with the same values causes no new render.
  const order = useMemberPay(orderOf, shallowEqual)
  const price = useMemberPay(priceInFront)
  const product_id = useMemberPay(state => itemInFront(state).product_id)
  const inShop = useMemberPay(isSoldInShop)
  const inCoins = useMemberPay(costsCoins)
  // An unknown price counts as 0 and lacks nothing. A price of 30 with 20 coins is true, with 30
  // coins false.
  const lacksCoins = useMemberPay(state => costsCoins(state) && (priceInFront(state) ?? 0) > state.kel_coin_balance)
  const key = keyOfOrder(order)

  const { mem_id, cnt, equity_type, equity_cnt } = order

  useBroadcast(kelcoinChanged, () => {
    if (isIOS()) dispatch({ type: 'RefreshKelnCoinBalance' })
  })

  async function payByOrder(tellPack: () => void) {
    // A sheet that was closed and opened anew may sell something else.
    let hasClosed = false
    const stop = store.subscribe(() => {
      // Once true it stays true, even if the sheet opens again while the purchase runs. Only an
      // explicit false counts: an id the store has no entry for is undefined, which is not closed.
      hasClosed ||= store.getState().pay_com_visible[modal_id] === false
    })
    const isBought = await buyMembership({
      key,
      order: () => placeOrder(key, order.pay_type, () => (isEquity ? equityPay : toPay)({ ...order, fr })),
      // The purchase is wanted as long as its page is still tracked and its sheet has not been
      // closed.
      isWanted: () => pageTrackOf(react_id) !== undefined && !hasClosed,
      tellAtOnce: isEquity ? tellPack : undefined,
    })
    stop()
    return isBought
  }

  /** Answers whether it was bought. The server confirms memberships alone: packs are told of at once. */
  async function pay() {
    const tellPack = () => equityBought.send({ equity_type })
    // The order path gets `tellPack` handed on, because it may have to tell before its own answer
    // is there. The other two ways tell of a pack only after they have answered that it was
    // bought.
    if (!inShop) return payByOrder(tellPack)
    const isBought = await (inCoins
      ? buyWithCoins({ key, equity_type, equity_cnt, fr })
      : buyInShop({ key, product_id, react_id, fr }))
    if (isBought && isEquity) tellPack()
    return isBought
  }

  async function buy() {
    // Stands before the ping and onBusy, so a second tap leaves no trace.
    if (isBeingBought(key)) return
    const [before, success, error] = sources[isEquity ? 'equity' : 'membership']
    const tell = (source: PingSource) =>
      ping(PingType.Click, { source, fr, ...(isEquity ? { equity_type, equity_cnt } : { mem_id, cnt }) })
    tell(before)
    onBusy?.(true)
    const isBought = await pay()
    onBusy?.(false)
    // Whatever was not bought is pinged as an error, and that includes a purchase the user gave
    // up.
    tell(isBought ? success : error)
    if (isBought) onPaySuccess?.()
    // An answer that was lost may have cost money all the same.
    if (!inShop) dispatch({ type: 'RefreshBalance' })
  }

  return {
    price,
    buy,
    canBuy: price !== undefined,
    isBuying: isBeingBought(key),
    inCoins,
    lacksCoins,
    /** The host sells them, over the page. */
    buyCoins: () => KeltoNative.iap_keliicon_pay?.(react_id, () => kelcoinChanged.send({})),
  }
}
