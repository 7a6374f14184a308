/*
 * Fetches what the member pages show and hands it to the pay state. The getters request a record
 * and shape it with `readAs`; the actions below them dispatch the result under the type by which
 * `iosPayReducer` picks the field. A failed request arrives as an empty record, so the reducer
 * decides whether it replaces what is there.
 */
import { AppConfig } from '@/core/config/AppConfig'
import { readAs } from '@/core/record/record'
import { HOST } from '@/core/request/HOST'
import { kel_get } from '@/core/request/kel_get'
import {
  type LimitedOffer,
  limitedOffer,
  type SinglePayInfo,
  singlePayInfo,
  type VipCenterInfo,
  vipCenterInfo,
} from '@/page/member/ios/centreRecords'
import type { IOSAction } from '@/page/member/ios/PayIOSContext'
import { type MemberInfoV2, memberInfoV2 } from '@/page/member/ios/VipCard'
import { Api } from '@/page/member/pay/model/payTypes'
import { type EquityOffers, equityOffers } from '@/page/member/pay/payRequests'
import { getTryMember } from '@/page/member/tryMember'

type Dispatch = (action: IOSAction) => void

// Whoever asks gets a record: an empty one after a failure.
const nothing = () => ({})

/**
 * `contents_flag` comes after the spread, so a caller cannot change it through `params`.
 */
export const getMemberInfoIosV2 = (params: object = {}): Promise<MemberInfoV2> =>
  kel_get('/bizmember/pay/api/get_member_info_ios_v2', { ...params, contents_flag: 1 }, HOST).then(
    readAs(memberInfoV2),
    nothing,
  )

export const getVipCenterInfo = (params: object = {}): Promise<VipCenterInfo> =>
  kel_get('/member/uh/get_vip_center_info', params, AppConfig.online_url).then(readAs(vipCenterInfo), nothing)

export const getLimitedTimeOffer = (params: object = {}): Promise<LimitedOffer> =>
  kel_get(Api.GetAllOfferInfo, params, HOST).then(readAs(limitedOffer), nothing)

export const getSinglePayInfo = (params: object = {}): Promise<SinglePayInfo> =>
  kel_get('/bizmember/pay/api/single_pay_info', { ...params, contents_flag: 1 }, HOST).then(
    readAs(singlePayInfo),
    nothing,
  )

export const getSinglePayInfo_V2 = (params: object = {}): Promise<SinglePayInfo> =>
  kel_get('/member/single_pay_v2/get_single_pay_info', params, AppConfig.online_url).then(
    readAs(singlePayInfo),
    nothing,
  )

/** The packs of rights, priced in coins. */
export const getEquityOfferListIos = (): Promise<EquityOffers> =>
  kel_get('/bizmember/vip_center/api/get_equity_offer_list_ios', undefined, HOST).then(readAs(equityOffers), nothing)

export function getMemberInfoIOSV2(params: object, dispatch: Dispatch) {
  // After a failed reload the reducer keeps the cards it has. Each failure is a fresh object, so a
  // comparison by identity, as in `useCentreLoad`, can tell a second failure from the first.
  getMemberInfoIosV2(params).then(value => dispatch({ type: 'set-member-info-ios-v2', payload: { value } }))
}

/**
 * The request is not awaited: the promise returned here settles before the reply is dispatched, so
 * awaiting it does not mean that the data is there. The other async actions below work the same
 * way.
 */
export async function vipCenterInfoAction(params: object, dispatch: Dispatch) {
  // This type is not among those the reducer guards against empty records, so a failure replaces
  // the earlier info.
  getVipCenterInfo(params).then(value => dispatch({ type: 'set-vip-center-info', payload: { value } }))
}

export async function vipCenterOfferAction(params: object, dispatch: Dispatch) {
  getLimitedTimeOffer(params).then(value => dispatch({ type: 'set-vip-center-offer', payload: { value } }))
}

/**
 * Spread last, it wins over an index in the reply: 2 from the server still becomes 0. It also
 * means that a failed request dispatches `{ default_product_index: 0 }` and not an empty record.
 */
const firstProduct = { default_product_index: 0 }

export async function singlePayInfoAction(params: object, dispatch: Dispatch) {
  getSinglePayInfo(params).then(info =>
    dispatch({ type: 'set-single-pay-info', payload: { value: { ...info, ...firstProduct } } }),
  )
}

export async function singlePayInfoAction_V2(params: object, dispatch: Dispatch) {
  getSinglePayInfo_V2(params).then(info =>
    dispatch({ type: 'set-single-pay-info-v2', payload: { value: { ...info, ...firstProduct } } }),
  )
}

export async function tryMemberAction(params: object, dispatch: Dispatch) {
  // The spread makes a new record, and an empty one where the answer is undefined.
  getTryMember(params).then(value => dispatch({ type: 'set-try-member', payload: { value: { ...value } } }))
}
