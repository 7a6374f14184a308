/*
 * Turns the list's reports of visible rows into one record for each key, sent through the
 * context's `_ping`.
 */
import { useRef } from 'react'
import type { ViewToken } from 'react-native'
import type { AttentionRow } from '@/page/network/attention/attentionPeople'
import { useSPAttention } from '@/page/network/attention/SPAttentionContext'

/** Records each collected person once, when they are first seen. */
export function useCardShows() {
  const { _ping } = useSPAttention()
  // A ref outlasts renders without causing any. It is gone when the list unmounts, so a later
  // visit records people again.
  const reported = useRef(new Set<string>())
  return ({ viewableItems }: { viewableItems: Pick<ViewToken<AttentionRow>, 'key' | 'index' | 'item'>[] }) => {
    for (const { key, index: position_no, item } of viewableItems) {
      if (reported.current.has(key)) continue
      reported.current.add(key)
      const tags = item.tags?.map(({ text }) => text).join(',')
      _ping?.('collect_connections.card.show', { position_no, is_new: item.is_new, u2: item.uid, tags })
    }
  }
}
