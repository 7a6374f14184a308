import { isIOS } from '@/core/device/isIOS'
import { formatCost } from '@/core/member/formatCost'
import type { Coupon, EquityItem, HuabeiPlan, Offer } from '@/page/member/pay/model/Offer'
import type { OfferTest, OfferType } from '@/page/member/pay/model/offerKinds'
import { PayMethod } from '@/page/member/pay/model/payTypes'
import type { OfferInfo, VipCenterPopup } from '@/page/member/pay/payRequests'
import type { TryMember } from '@/page/member/tryMember'

/** What the pay components of one page share. */
export interface MemberPayState {
  all_member_info: OfferInfo
  /** By the kind of membership. */
  offer_default_index: Record<string, number>
  /** The kind in front. */
  mem_id?: number
  select_offer_item: Offer
  /** "equity" while a pack of rights is sold. */
  pay_offer_type: string
  equity_type: string
  /** The packs, by the kind of right. */
  equity_info: Record<string, EquityItem[]>
  equity_title_dict: Record<string, string>
  select_equity_item?: EquityItem
  /** In yuan. */
  balance: number
  kel_coin_balance: number
  one_month_price?: number
  match_try_member?: TryMember
  variables: Partial<Record<string, string>>
  /** Not known before the first load has begun. */
  is_google_play?: number
  coupon_list: Coupon[]
  select_coupon_info: Coupon
  pay_method_status: Partial<Record<PayMethod, boolean>>
  select_pay_method: PayMethod
  select_hua_bei?: HuabeiPlan
  pay_method_modal_visible: boolean
  is_agreement_checked: boolean
  /** By the `modal_id` of the component. */
  pay_com_visible: Record<string, boolean>
  /** The modal in front, or nothing while none is open. */
  modal_id: string
  vip_center_popup: VipCenterPopup | null
  fr: string
}

export const init_state: MemberPayState = {
  all_member_info: {},
  offer_default_index: {},
  select_offer_item: {},
  pay_offer_type: '',
  equity_type: '',
  equity_info: {},
  equity_title_dict: {},
  balance: 0,
  kel_coin_balance: 0,
  variables: {},
  coupon_list: [],
  select_coupon_info: {},
  pay_method_status: {},
  select_pay_method: PayMethod.Ali,
  pay_method_modal_visible: false,
  is_agreement_checked: false,
  pay_com_visible: {},
  modal_id: '',
  vip_center_popup: null,
  fr: '',
}

interface Load {
  fr?: string
  is_google_play?: number
}
interface LoadOfPage extends Load {
  auth_info?: object
}
interface Ends {
  onLoaded?: (state: MemberPayState) => void
  /** Nothing came. */
  onFailed?: () => void
}

/** What each action carries. */
export interface Payloads {
  InitOfferItem: OfferInfo
  InitBalance: number
  InitKelCoinBalance: number
  SetOneMonthPrice: number | undefined
  SetDefaultOfferItem: Offer
  CheckPayMethod: undefined
  SetCouponList: Coupon[]
  SetSelectCouponInfo: Coupon
  SetDefUseCoupon: undefined
  ChangePayMethodModalVisible: boolean | undefined
  SetSelectPayMethod: PayMethod
  SetSelectHuaBei: HuabeiPlan | undefined
  SetOfferDefaultIndex: Record<string, number>
  SetSelectFirstAllowPayMethod: undefined
  ChangeAgreementCheckStatus: boolean
  SetMemId: number
  AddVariable: Partial<Record<string, string>>
  SetMatchTryMember: TryMember | undefined
  SetFr: string
  RefreshBalance: undefined
  RefreshKelnCoinBalance: undefined
  RefreshEquity: LoadOfPage & Ends
  RefreshVipCenterPopup: LoadOfPage & Ends & { modal_id: string }
  SetPayOfferType: string
  InitEquity: Record<string, EquityItem[]>
  InitEquityTitleDict: Record<string, string>
  InitVipCenterPopup: VipCenterPopup | null
  SetEquityType: string
  SetEquityItem: EquityItem
  SetSingleEquityItem: { equity_type: string; item: EquityItem }
  SetOfferItem: Offer
  SetOfferItemByOfferType: { type: OfferType | OfferTest; mem_id?: number }
  ChangePayComVisible: { visible: boolean; modal_id: string }
  RefreshData: Load & Ends & { has_eligible_group_ids?: number; eligible_group_ids?: string }
  SetCurrOfferList: { mem_id?: number; index: number }
  SetIsGooglePlay: number
}

type ActionName = keyof Payloads
type ActionOf<Name extends ActionName> = undefined extends Payloads[Name]
  ? { type: Name; payload?: Payloads[Name] }
  : { type: Name; payload: Payloads[Name] }
export type MemberPayAction = { [Name in ActionName]: ActionOf<Name> }[ActionName]

export type MemberPayDispatch = (action: MemberPayAction) => unknown

/** Requests something, and dispatches what comes of it. It leaves the state as it was. */
export type DeferredStep = (
  dispatch: (action: MemberPayAction) => Promise<unknown>,
  getState: () => MemberPayState,
) => MemberPayState

export type Handler<Name extends ActionName> = (
  state: MemberPayState,
  payload: Payloads[Name],
) => MemberPayState | DeferredStep

/** What is being bought. */
export const itemInFront = ({ pay_offer_type, select_equity_item, select_offer_item }: MemberPayState) =>
  pay_offer_type === 'equity' ? (select_equity_item ?? {}) : select_offer_item

/** Whether the member agrees to more than one payment. */
export const isRenewing = (state: MemberPayState) => Boolean(itemInFront(state).is_auto_renew)

/** Whether the phone's own shop takes the money: it knows neither coupons nor other ways to pay. */
export const isSoldInShop = ({ is_google_play }: Pick<MemberPayState, 'is_google_play'>) =>
  isIOS() || Boolean(is_google_play)

/** On an iPhone a right costs coins as soon as the member has any. */
export const costsCoins = ({ pay_offer_type, kel_coin_balance }: MemberPayState) =>
  pay_offer_type === 'equity' && kel_coin_balance > 0 && isIOS()

/** What the member pays for it, in yuan or coins. Nothing while there is no offer with a price. */
export function priceInFront(state: MemberPayState) {
  const item = itemInFront(state)
  if (item.cost === undefined && item.cost_ar === undefined) return undefined
  const takesCoupon = state.pay_offer_type !== 'equity' && !isSoldInShop(state)
  const discount = takesCoupon ? (state.select_coupon_info.discount ?? 0) : 0
  // Sums of decimals are not exact.
  return Math.max(0, Math.round((formatCost(item) - discount) * 100) / 100)
}

const none: Offer[] = []

export const offersOf = ({ all_member_info }: MemberPayState, mem_id?: number) =>
  all_member_info.offer_list?.[String(mem_id)] ?? none
