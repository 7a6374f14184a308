import { createContext, use } from 'react'
import type { WheelActivity } from '@/page/member/activity/wheel'
import type { LimitedOffer, SinglePayInfo, VipCenterInfo } from '@/page/member/ios/centreRecords'
import type { MemberInfoV2, VipCard } from '@/page/member/ios/VipCard'
import type { EquityItem, Offer } from '@/page/member/pay/model/Offer'
import type { EquityOffers, IsMemberInfo } from '@/page/member/pay/payRequests'
import type { TryMember } from '@/page/member/tryMember'

export type Equity = NonNullable<NonNullable<IsMemberInfo['mem_info']>['equity_list']>[number]

/** What each action puts into the state, by the type of the action. */
export interface IOSValues {
  'set-member-info-ios-v2': MemberInfoV2
  'set-vip-center-info': VipCenterInfo
  'set-vip-center-offer': LimitedOffer
  'set-ios-select-mem-info': VipCard
  'set-ios-select-equity': Equity | undefined
  'set-ios-select-offer': Offer | EquityItem
  'set-ios-equity-offers': EquityOffers
  'set-is-member-info': IsMemberInfo
  'set-single-pay-info': SinglePayInfo
  'set-single-pay-info-v2': SinglePayInfo
  'set-try-member': TryMember
  'set-static': WheelActivity
}

export type IOSAction = {
  [Type in keyof IOSValues]: { type: Type; payload: { value: IOSValues[Type] } }
}[keyof IOSValues]

/** What an iPhone's page of memberships has loaded and chosen. Everything may be missing. */
export interface IOSPayState {
  member_info_ios_v2?: MemberInfoV2
  vip_center_info?: VipCenterInfo
  vip_center_offer?: LimitedOffer
  /** The card in front. */
  ios_select_mem_info?: VipCard
  /** The right that is being bought: its sheet is open meanwhile. */
  set_ios_select_equity?: Equity
  /** Of the card, or of the right while one is being bought. */
  ios_select_offer_item?: Offer | EquityItem
  /** The packs of rights, priced in coins. */
  ios_equity_offers?: EquityOffers
  is_member_info?: IsMemberInfo
  single_pay_info?: SinglePayInfo
  single_pay_info_v2?: SinglePayInfo
  try_member?: TryMember
  /** The pictures of the lottery. */
  STATIC?: WheelActivity
}

export interface IOSPay extends IOSPayState {
  dispatch?: (action: IOSAction) => void
  /** The same card, as the background reads it. */
  select_mem_info?: VipCard
  kel_coin_balance?: number
  /** Loads what the member has anew. */
  initVipCenterDetail?: () => void
  /** Buys in the phone's shop. Rejects with a `PaymentFailure`. */
  payAction?: (product: { product_id?: string }) => Promise<unknown>
}

export const PayIOSContext = createContext<IOSPay>({})
export const useIOSPay = () => use(PayIOSContext)
