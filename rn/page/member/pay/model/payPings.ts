import { formatCost } from '@/core/member/formatCost'
import { ping as send } from '@/core/tracking/ping'
import type { Offer } from '@/page/member/pay/model/Offer'
import type { RichDesc } from '@/page/member/piece/RichDesc'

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

/** The words of a description, without what is highlighted in it. */
export function descSegmentsToText(desc?: RichDesc): string {
  if (Array.isArray(desc)) return desc.map(({ text = '' }) => text).join('')
  return typeof desc === 'object' ? ('text' in desc && desc.text) || '' : String(desc ?? '')
}

interface Shown {
  /** Its index. */
  place: number
  isChosen: boolean
  mem_id?: number
  fr?: string
}

/** What is recorded of an offer that is seen. */
export const offerFields = (offer: Offer, { place, isChosen, mem_id, fr = '' }: Shown) => ({
  mem_id: mem_id ?? '',
  fr,
  offer_id: offer.offer_id,
  title: offer.title,
  cnt: offer.months || offer.cnt || 0,
  cost: offer.cost,
  subscript: typeof offer.subscript === 'string' ? offer.subscript : '',
  desc: descSegmentsToText(offer.desc),
  selected: Number(isChosen),
  position: place + 1,
})

/** A tap on an offer. Packs of rights have no such record. */
export function pingOfferClick(offer?: Offer, pay_offer_type?: string, extra?: object) {
  if (pay_offer_type === 'equity') return
  send('member_package_click', getOfferPingParams(offer, pay_offer_type, extra))
}
