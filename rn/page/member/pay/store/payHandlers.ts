/*
 * Maps each action to the change it makes in the pay state. Plain fields are just replaced, while
 * a change of offer, kind or pack goes through a few helpers that also reset whatever depended on
 * the old choice. Handlers that load return a deferred step, which the reducer runs and which
 * dispatches its results later. The others return a new state, or the same object where nothing
 * changes, and must not modify the one they get.
 */
import { maxBy } from 'es-toolkit'
import { isSameKind, isSameOffer, type Offer } from '@/page/member/pay/model/Offer'
import { checkPayMethod, firstAllowed } from '@/page/member/pay/store/checkPayMethod'
import {
  type Handler,
  init_state,
  isRenewing,
  type MemberPayState,
  offersOf,
  type Payloads,
} from '@/page/member/pay/store/MemberPayState'
import { refreshData } from '@/page/member/pay/store/refreshData'
import { refreshBalance, refreshCoins, refreshEquity } from '@/page/member/pay/store/refreshRights'
import { refreshVipCenterPopup } from '@/page/member/pay/store/refreshVipCenterPopup'
import { setOfferItemByOfferType } from '@/page/member/pay/store/setOfferItemByOfferType'

const set =
  <Name extends keyof MemberPayState>(name: Name) =>
  (state: MemberPayState, value: MemberPayState[Name]): MemberPayState => ({ ...state, [name]: value })

/** The same record each time: nobody is drawn again for it. */
const noCoupon = init_state.select_coupon_info

/** Coupon and instalments belong to the offer they were asked for, and a tick to what stood beside it. */
function choose(state: MemberPayState, offer: Offer = {}): MemberPayState {
  const before = state.select_offer_item
  // The record is replaced even for the same offer, so new details get in while coupon,
  // instalments and tick stay.
  if (isSameOffer(offer, before)) return { ...state, select_offer_item: offer }
  // A tick survives a move to an offer that does not renew, or from one renewing offer to another.
  // From a plain month to a renewing one it is cleared.
  const agreesToRenewal = !offer.is_auto_renew || Boolean(before.is_auto_renew)
  return {
    ...state,
    select_offer_item: offer,
    coupon_list: [],
    select_coupon_info: noCoupon,
    select_hua_bei: undefined,
    is_agreement_checked: state.is_agreement_checked && agreesToRenewal,
  }
}

/** An index may be that of an offer which is not sold here: then the first one takes its place. */
function chooseAt(state: MemberPayState, index = 0) {
  const offers = offersOf(state, state.mem_id)
  // With an empty list both are undefined, and `choose` falls back to an empty offer, which has no
  // price.
  return choose(state, offers[index] ?? offers[0])
}

const chooseDefault = (state: MemberPayState) => chooseAt(state, state.offer_default_index[String(state.mem_id)])

const chooseEquity = (state: MemberPayState): MemberPayState => {
  const packs = state.equity_info[state.equity_type] ?? []
  // Packs are matched by title and count, so a reloaded list replaces the chosen pack with its new
  // record and price. If it is gone, the first pack follows, or undefined when there are none.
  const same = packs.find(({ title, cnt }) => {
    const { select_equity_item } = state
    return title === select_equity_item?.title && cnt === select_equity_item?.cnt
  })
  return { ...state, select_equity_item: same ?? packs[0] }
}

/** What each action does to the state. */
export const payHandlers: { [Name in keyof Payloads]: Handler<Name> } = {
  // What was chosen has its new price, or is no longer there.
  InitOfferItem(state, all_member_info) {
    // The new lists have to be in `next` before the search, since `offersOf` reads them from the
    // state. If nothing matches, the offer becomes empty, and the `SetOfferDefaultIndex` that
    // follows in a load fills the gap.
    const next = { ...state, all_member_info }
    const { select_offer_item } = state
    return choose(
      next,
      offersOf(next, select_offer_item.mem_id).find(offer => isSameKind(offer, select_offer_item)),
    )
  },
  InitBalance: set('balance'),
  InitKelCoinBalance: set('kel_coin_balance'),
  SetOneMonthPrice: set('one_month_price'),
  SetDefaultOfferItem: choose,
  CheckPayMethod: checkPayMethod,
  SetCouponList: set('coupon_list'),
  SetSelectCouponInfo: set('select_coupon_info'),
  // An empty list has no maximum, which leaves no coupon.
  SetDefUseCoupon: state => ({
    ...state,
    select_coupon_info: maxBy(state.coupon_list, ({ discount = 0 }) => discount) ?? noCoupon,
  }),
  // Without a payload the modal closes.
  ChangePayMethodModalVisible: (state, pay_method_modal_visible = false) => ({ ...state, pay_method_modal_visible }),
  SetSelectPayMethod: set('select_pay_method'),
  SetSelectHuaBei: set('select_hua_bei'),
  SetOfferDefaultIndex(state, offer_default_index) {
    const next = { ...state, offer_default_index }
    // An offer that is already chosen is kept: a reload must not throw the member back to the
    // default.
    return state.select_offer_item.mem_id === undefined ? chooseDefault(next) : next
  },
  // Goes by the stored status, so it is as current as the last `CheckPayMethod`.
  SetSelectFirstAllowPayMethod: state => ({ ...state, select_pay_method: firstAllowed(state) }),
  ChangeAgreementCheckStatus: set('is_agreement_checked'),
  // If the chosen offer is already of this kind it stays, along with its coupon and tick.
  // Otherwise the default of the new kind is taken.
  SetMemId: (state, mem_id) =>
    mem_id === state.select_offer_item.mem_id ? { ...state, mem_id } : chooseDefault({ ...state, mem_id }),
  AddVariable: (state, variables) => ({ ...state, variables: { ...state.variables, ...variables } }),
  SetMatchTryMember: set('match_try_member'),
  SetFr: set('fr'),
  RefreshBalance: refreshBalance,
  RefreshKelnCoinBalance: refreshCoins,
  RefreshEquity: refreshEquity,
  RefreshVipCenterPopup: refreshVipCenterPopup,
  // Who agreed to a pack has not seen that a membership renews itself.
  SetPayOfferType(state, pay_offer_type) {
    const next = { ...state, pay_offer_type }
    // Both states are compared by what is in front. Going from a pack that does not renew to a
    // renewing membership clears the tick, though the chosen offer itself has not changed.
    return isRenewing(next) && !isRenewing(state) ? { ...next, is_agreement_checked: false } : next
  },
  InitEquity: (state, equity_info) => chooseEquity({ ...state, equity_info }),
  InitEquityTitleDict: set('equity_title_dict'),
  InitVipCenterPopup: set('vip_center_popup'),
  // The old pack is cleared first. Otherwise a pack of the new right with the same title and count
  // would be taken for the one chosen before.
  SetEquityType: (state, equity_type) =>
    equity_type === state.equity_type ? state : chooseEquity({ ...state, equity_type, select_equity_item: undefined }),
  SetEquityItem: set('select_equity_item'),
  // Sets both fields at once and does not look into `equity_info`, so the pack need not be in any
  // list.
  SetSingleEquityItem: (state, { equity_type, item }) => ({ ...state, equity_type, select_equity_item: item }),
  SetOfferItem: choose,
  SetOfferItemByOfferType: setOfferItemByOfferType,
  ChangePayComVisible(state, { visible, modal_id }) {
    // Taking the entry out and adding it at the end makes the order of keys the order of stacking.
    // With a and then b shown, b is in front; hiding b leaves a as the last one shown. This relies
    // on ids that do not look like integers, because objects list such keys first.
    const others = Object.entries(state.pay_com_visible).filter(([id]) => id !== modal_id)
    const shown = [...others, [modal_id, visible] as const]
    // Who was shown last lies in front: what is under it comes back when it closes.
    const [front = ''] = shown.filter(([, isShown]) => isShown).at(-1) ?? []
    return { ...state, modal_id: front, pay_com_visible: Object.fromEntries(shown) }
  },
  RefreshData: refreshData,
  // The kind is stored along with the choice, and without one the current kind stays. An index
  // outside the list gives its first offer.
  SetCurrOfferList: (state, { mem_id = state.mem_id, index }) => chooseAt({ ...state, mem_id }, index),
  SetIsGooglePlay: set('is_google_play'),
}
