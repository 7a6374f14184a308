import { createContext, use } from 'react'
import type { WheelActivity } from '@/page/member/activity/wheel'
import type { MemberInfoV2, VipCard } from '@/page/member/ios/VipCard'
import type { Offer } from '@/page/member/pay/model/Offer'
import type { IsMemberInfo } from '@/page/member/pay/payRequests'
import type { TryMember } from '@/page/member/tryMember'

type Equity = NonNullable<NonNullable<IsMemberInfo['mem_info']>['equity_list']>[number]

interface SinglePayInfo {
  default_product_index?: number
  /** 2 for the second layout of the equities. */
  swiper_type?: number
  more_member_schema?: string
  scene_type?: string
}

/** What each action puts into the state, by the type of the action. */
export interface IOSValues {
  'set-member-info-ios-v2': MemberInfoV2
  'set-vip-center-info': Record<string, unknown>
  'set-vip-center-offer': Record<string, unknown>
  'set-ios-select-mem-info': VipCard
  'set-ios-select-equity': Equity | undefined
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
  vip_center_info?: Record<string, unknown>
  vip_center_offer?: Record<string, unknown>
  /** The card in front. */
  ios_select_mem_info?: VipCard
  /** The right that is being bought: its sheet is open meanwhile. */
  set_ios_select_equity?: Equity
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
  /** The first offer of the card, until another is chosen. */
  ios_select_offer_item?: Offer
  kel_coin_balance?: number
  /** Loads what the member has anew. */
  initVipCenterDetail?: () => void
  /** Buys in the phone's shop. Rejects with a `PaymentFailure`. */
  payAction?: (product: { product_id?: string }) => Promise<unknown>
}

export const PayIOSContext = createContext<IOSPay>({})
export const useIOSPay = () => use(PayIOSContext)
