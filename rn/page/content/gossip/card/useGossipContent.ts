import { omit } from 'es-toolkit'
import { compareShallow, computed } from 'mobx'
import { useMemo } from 'react'
import { watchRecord } from '@/core/store/sharedRecord'
import type { Gossip } from '@/page/record/gossip/Gossip'

/**
 * The post of a card, for an observer. It is drawn again when the post changes, but not for a like or a new count: those
 * are the action bar's, and the score of a wish is its button's.
 */
export function useGossipContent(gossip: Gossip) {
  const shown = useMemo(() => computed(() => withoutCounts(watchRecord(gossip)), { equals: compareShallow }), [gossip])
  shown.get()
  return gossip
}

const withoutCounts = (gossip: Gossip) =>
  omit(gossip, [
    'likes',
    'mylike',
    'cmts',
    'spreads',
    'attitude_like_cnt',
    'my_selected_cnt',
    'attitude_text',
    'wish_card_data',
  ])
