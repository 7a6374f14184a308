import { flag } from '@/core/record/values'

interface Offer {
  cost?: number | string
  /** The price when the offer renews itself. */
  cost_ar?: number | string
  is_auto_renew?: number | boolean | string
}

/** What the member pays for an offer before coupons, in yuan. */
export const formatCost = ({ cost, cost_ar, is_auto_renew }: Offer) =>
  (flag(is_auto_renew) && Number(cost_ar)) || Number(cost) || 0
