import { toast } from '@/core/message/toast'
import type { RankInfo } from '@/page/network/request/FriendRequestTask'

/** What the member does with a request. */
export type Answer = 'accept' | 'ignore'

/** In what the cards of a request differ when it is answered. */
export interface CardRules {
  /** What goes to the server beside the request's own fields. */
  query: { from?: string } & Record<Answer, object>
  /** Milliseconds until the progress view shows. */
  progressDelay: number
  /** Into the circle of a school. */
  alumni: {
    isLastStep: (step: number) => boolean
    /** Milliseconds between the two steps. */
    pause: number
    /** The first of two steps is told too. A last step that comes first leaves the request where it is. */
    tellsEachStep: boolean
  }
  /** Says that a request was accepted. Answers the influence that whoever shows the card is to count. */
  sayAccepted: (rank?: RankInfo) => RankInfo | undefined
  /** A group's request that the server refuses to settle is settled: nobody could get past its card. */
  takesRefusals: boolean
}

const isAboveNothing = (rank: number | undefined) => rank !== undefined && rank > 0

/** For the card in the network tab, which shows one request after the other. Each card has its own. */
export function messageCardRules(): CardRules {
  let isLimitReached = false
  return {
    query: { from: 'network_tab', accept: { is5Tab: 1 }, ignore: { is5Tab: 1, show_auth_setting: 1 } },
    progressDelay: 800,
    alumni: { isLastStep: step => step === 2, pause: 300, tellsEachStep: true },
    sayAccepted(rank) {
      toast('已通过')
      if (!rank || isLimitReached) return undefined
      if (isAboveNothing(rank.rank_to_get)) return rank
      isLimitReached = true
      toast('本月处理好友申请加影响力已达上限')
    },
    takesRefusals: true,
  }
}

/** For a card in a list of requests, which says where it stands. */
export const taskCardRules = (from?: string): CardRules => ({
  query: { from, accept: {}, ignore: {} },
  progressDelay: 0,
  alumni: { isLastStep: step => step >= 2, pause: 0, tellsEachStep: false },
  sayAccepted(rank) {
    toast(rank?.rank_to_get === 0 ? '已通过，本月处理好友申请加影响力已达上限' : '已通过')
    return rank
  },
  takesRefusals: false,
})
