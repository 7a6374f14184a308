import { toast_error_handler } from '@/core/message/toast_error_handler'
import { ping } from '@/core/tracking/ping'
import { api_search_unlock_consume } from '@/page/member/api_search_unlock_consume'
import { useOpenNode } from '@/page/profile/visit/useOpenNode'
import { useVisitorContext } from '@/page/profile/visit/VisitorContextProvider'
import { useVisitorListContext } from '@/page/profile/visit/VisitorListContext'

const fr = 'visitor_history_lock'

/** Shows who the visitor is, for one of the viewer's unlocks. Without any it leads to where they are sold. */
export function useUnlockVisitor() {
  const { card: visitor, isUnlocking } = useVisitorContext()
  const { id, card } = visitor
  const { unlocks, updateDoc } = useVisitorListContext()
  const openNode = useOpenNode()

  return async () => {
    const unlock_equity_left = unlocks.visitorUnlockInfo?.equity_left
    ping('profile_visit_history.list.unlock_visitor.click', { u2: card.id, unlock_equity_left })
    if (!unlock_equity_left || unlock_equity_left < 0) return openNode('uh_memlist', { fr })
    if (isUnlocking.current || !card.id) return
    isUnlocking.current = true
    try {
      const { succ, trackable_token, equity_left } = await api_search_unlock_consume({ uid2: card.id, fr })
      if (succ !== 1) return
      updateDoc(id, { lock: 0, card: { ...card, trackable_token: trackable_token || card.trackable_token } })
      if (equity_left === undefined) unlocks.decrementVisitorUnlockEquityLeft()
      else unlocks.patchVisitorUnlockInfo({ equity_left })
    } catch (error) {
      toast_error_handler(error)
    } finally {
      isUnlocking.current = false
    }
  }
}
