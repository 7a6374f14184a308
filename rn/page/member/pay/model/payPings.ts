import { formatCost } from '@/core/member/formatCost'
import { ping as send } from '@/core/tracking/ping'
import type { Offer } from '@/page/member/pay/model/Offer'

export const EVENT_NAME = 'mui_business_pay_rn'

export enum PingType {
  Show = 0,
  Click = 1,
  Init = 2,
}

/** What a record of a pay sheet is about. */
export enum PingSource {
  ClosePayComIcon = 0,
  PayNow = 1,
  ClosePayMethodModalIcon = 2,
  SelectPayMethod = 3,
  SelectVipCoupon = 4,
  SelectMemberProtocol = 5,
  BeforeOrder = 6,
  PaySuccess = 7,
  PayError = 8,
  OfferListItem = 9,
  BeforeEquityOrder = 10,
  PayEquitySuccess = 11,
  PayEquityError = 12,
  SelectTab = 13,
}

/** A record of a pay sheet. */
export const ping = (type: PingType, fields: { source: PingSource; [field: string]: unknown }) =>
  send(EVENT_NAME, { type, ...fields })

export const getOfferPingParams = (offer: Offer = {}, pay_offer_type?: string, extra?: object) =>
  pay_offer_type === 'equity'
    ? {}
    : {
        mem_id: offer.mem_id,
        package_options: offer.cnt,
        is_auto: offer.is_auto_renew,
        price: formatCost(offer),
        pay_offer_type,
        is_student: offer.is_student_offer ?? 0,
        ...extra,
      }

/** A tap on an offer. Packs of rights have no such record. */
export function pingOfferClick(offer?: Offer, pay_offer_type?: string, extra?: object) {
  if (pay_offer_type === 'equity') return
  send('member_package_click', getOfferPingParams(offer, pay_offer_type, extra))
}
