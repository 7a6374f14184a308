/*
 * Returns the handler that spends one unlock on the visitor of the surrounding context. It checks
 * the known balance, sends the request through spendUnlock, and on success writes the opened
 * record and the new balance back to the list.
 */
import { toast } from '@/core/message/toast'
import { ping } from '@/core/tracking/ping'
import { api_search_unlock_consume } from '@/page/member/api_search_unlock_consume'
import { spendUnlock } from '@/page/member/lock/spendUnlock'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'

const fr = 'visitor_history_lock'

/** Shows who the visitor is, for one of the viewer's unlocks. Without any it leads to where they are sold. */
export function useUnlockVisitor() {
  const { card: visitor } = useVisitorContext()
  const { id, card } = visitor
  const { unlocks, updateDoc } = useVisitorListContext()
  const openNode = useOpenNode()

  return async () => {
    const unlock_equity_left = unlocks.visitorUnlockInfo?.equity_left
    ping('profile_visit_history.list.unlock_visitor.click', { u2: card.id, unlock_equity_left })
    // An unknown balance is treated like 0: the viewer goes to the shop and nothing is spent.
    if (!unlock_equity_left || unlock_equity_left < 0) return openNode('uh_memlist', { fr })
    const { id: uid2 } = card
    if (!uid2) return
    const answer = await spendUnlock(uid2, () => api_search_unlock_consume({ uid2, fr }))
    if (!answer) return
    const { succ, trackable_token, equity_left } = answer
    if (succ !== 1) {
      toast('暂时无法解锁，请稍后再试')
      return
    }
    // The list finds the record by its own id, not by the card's. The old token stays if the
    // answer brings none.
    updateDoc(id, { lock: 0, card: { ...card, trackable_token: trackable_token || card.trackable_token } })
    // The server's count wins, even when it is 0. Without one the balance is counted down here.
    if (equity_left === undefined) unlocks.decrementVisitorUnlockEquityLeft()
    else unlocks.patchVisitorUnlockInfo({ equity_left })
  }
}
