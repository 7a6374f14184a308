import { flag } from '@/core/record/values'
import type { Offer } from '@/page/member/pay/model/Offer'

/** Memberships by length and renewal. */
export enum OfferType {
  Default = 0,
  MonthAndAutoRenew = 1,
  Month = 2,
  Year = 3,
  HalfYear = 4,
  Season = 5,
  SeasonAndAutoRenew = 6,
}

export type OfferTest = (offer: Offer) => boolean

const lasting =
  (months: number, renews = false): OfferTest =>
  ({ cnt, is_auto_renew }) =>
    cnt === months && Boolean(flag(is_auto_renew)) === renews

/** What finds the offer of each kind. Without a test the default offer stays chosen. */
export const OfferFilter: Record<OfferType, OfferTest | undefined> = {
  [OfferType.Default]: undefined,
  [OfferType.MonthAndAutoRenew]: lasting(1, true),
  [OfferType.Month]: lasting(1),
  [OfferType.Year]: lasting(12),
  [OfferType.HalfYear]: lasting(6),
  [OfferType.Season]: lasting(3),
  [OfferType.SeasonAndAutoRenew]: lasting(3, true),
}
