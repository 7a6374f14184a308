import { openSharePage } from '@/page/content/post/actions/cardActions'
import type { Gossip } from '@/page/content/record/gossip/Gossip'

export function shareWish(reactId: string, wish?: Gossip) {
  if (wish) openSharePage({ reactId, cardData: wish, type: 'gossip', from: 'list' })
}
