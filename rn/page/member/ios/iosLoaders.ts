import { AppConfig } from '@/core/config/AppConfig'
import { readAs } from '@/core/record/record'
import { HOST } from '@/core/request/HOST'
import { kel_get } from '@/core/request/kel_get'
import type { IOSAction } from '@/page/member/ios/PayIOSContext'
import { type MemberInfoV2, memberInfoV2 } from '@/page/member/ios/VipCard'
import { Api } from '@/page/member/pay/model/payTypes'

type Dispatch = (action: IOSAction) => void

/** Whoever asks gets a record: an empty one after a failure. */
const orEmpty = (request: Promise<Record<string, unknown>>) =>
  request.then(
    reply => reply ?? {},
    (): Record<string, unknown> => ({}),
  )

export const getMemberInfoIosV2 = (params: object = {}): Promise<MemberInfoV2> =>
  kel_get('/bizmember/pay/api/get_member_info_ios_v2', { ...params, contents_flag: 1 }, HOST).then(
    readAs(memberInfoV2),
    () => ({}),
  )

export const getVipCenterInfo = (params: object = {}) =>
  orEmpty(kel_get('/member/uh/get_vip_center_info', params, AppConfig.online_url))

export const getLimitedTimeOffer = (params: object = {}) => orEmpty(kel_get(Api.GetAllOfferInfo, params, HOST))

export function getMemberInfoIOSV2(params: object, dispatch: Dispatch) {
  getMemberInfoIosV2(params).then(value => dispatch({ type: 'set-member-info-ios-v2', payload: { value } }))
}

export async function vipCenterInfoAction(params: object, dispatch: Dispatch) {
  getVipCenterInfo(params).then(value => dispatch({ type: 'set-vip-center-info', payload: { value } }))
}

export async function vipCenterOfferAction(params: object, dispatch: Dispatch) {
  getLimitedTimeOffer(params).then(value => dispatch({ type: 'set-vip-center-offer', payload: { value } }))
}
