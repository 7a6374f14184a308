/*
 * Opens the share page for a wish; without one it does nothing.
 */
import { openSharePage } from '@/page/post/actions/cardActions'
import type { Gossip } from '@/page/record/gossip/Gossip'

export function shareWish(reactId: string, wish?: Gossip) {
  if (wish) openSharePage({ reactId, cardData: wish, type: 'gossip', from: 'list' })
}
