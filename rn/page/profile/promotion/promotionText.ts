import type { TryMember } from '@/page/member/tryMember'

interface Offer extends TryMember {
  /** 1 for who was a member once, and gets another offer. */
  show_recall_award?: number
}

/** What the button says after a save. */
export const promotionText = ({ match, cost, show_recall_award }: Offer) =>
  match === 1 && cost !== undefined && show_recall_award !== 1 ? `${cost}元试用，立即推广` : '开通会员，立即推广'
