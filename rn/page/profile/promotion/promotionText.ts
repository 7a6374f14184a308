import { isIOS } from '@/core/device/isIOS'
import type { TryMember } from '@/page/member/tryMember'

interface Offer extends TryMember {
  /** 1 for who was a member once, and gets another offer. */
  show_recall_award?: number
}

/** What the button says after a save. The store of an iPhone asks nothing for a trial. */
export function promotionText({ match, cost, show_recall_award }: Offer) {
  if (match === 1 && show_recall_award !== 1) {
    if (isIOS()) return '免费试用，立即推广'
    if (cost !== undefined) return `${cost}元试用，立即推广`
  }
  return '开通会员，立即推广'
}
